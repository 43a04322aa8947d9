/*
 * Waits for RoadTipEvent and, unless the tip is already done, starts a routine that looks about
 * ten times a second whether the player walks. The hand appears after a second without walking;
 * the first step hides it, and the tip is recorded and saved.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>A hand that shows a new player how to walk, until the first step.</summary>
public sealed class CampsiteRoadTip : Component
{
    private const float Patience = 1;

    public SceneObject Hand { get; set; } = null!;

    private static bool IsWalking => CampsiteManager.Find() is { CloseYuanDiTrigger: true };

    protected override void OnStarted()
    {
        Hand.SetActive(false);
        this.Listen<RoadTipEvent>(ShowRoadTipEve);
    }

    private void ShowRoadTipEve(RoadTipEvent e)
    {
        if (!NewbieGuideManager.Instance.IsHasShowCampsiteRoadTip)
        {
            StartRoutine(ShowRoadTip());
        }
    }

    private IEnumerator<Wait> ShowRoadTip()
    {
        float since = Time.Now;
        while (!IsWalking)
        {
            if (Time.Now - since >= Patience)
            {
                Hand.SetActive(true);
            }

            yield return Wait.Seconds(0.1f);
        }

        Hand.SetActive(false);
        // Whoever walks within the first second never sees the hand, yet the tip counts as shown.
        NewbieGuideManager.Instance.IsHasShowCampsiteRoadTip = true;
        AccountDataManager.Instance.AccountData.isFirstEnterGame = 0;
        AccountDataManager.Instance.SaveAccountData();
    }
}
