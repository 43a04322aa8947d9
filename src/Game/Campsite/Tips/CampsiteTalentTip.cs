/*
 * Starts two routines unless the tip is over: one shows the container after a second if there are
 * meteors, the other swings the arrow. Both ask the same flag in NewbieGuideManager. A press of
 * the talent button sets it, which hides the tip and ends the swinging.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>An arrow at the talent button while there are meteors to spend, until the button was pressed once.</summary>
public sealed class CampsiteTalentTip : Component, IInterfaceElement
{
    private const float SwingTime = 0.5f;

    private static readonly Vector3 Swing = new(20, 0, 0);

    public Button TalentBtn { get; set; } = null!;

    public SceneObject Container { get; set; } = null!;

    public AlphaGroup Arrow { get; set; } = null!;

    private static bool IsOver
    {
        get => NewbieGuideManager.Instance.IsHasShowCampsiteTalentTip;
        set => NewbieGuideManager.Instance.IsHasShowCampsiteTalentTip = value;
    }

    protected override void OnStarted()
    {
        Container.SetActive(false);
        if (!IsOver)
        {
            TalentBtn.Click.Add(SetTipStatus);
            StartRoutine(ShowTalentTip());
            StartRoutine(MoveArrow());
        }
    }

    private void SetTipStatus()
    {
        Container.SetActive(false);
        IsOver = true;
    }

    private IEnumerator<Wait> ShowTalentTip()
    {
        var accounts = AccountDataManager.Instance;
        var warrior = accounts.GetJob((int)Job_Type.Warrior);
        bool hasMeteors = AccountDataExtern.GetCommonMeteor(accounts.AccountData) > 0 || warrior?.HoldMeteorNum > 0;
        yield return Wait.Seconds(1);
        // The button may have been pressed during the wait, so the flag is asked again; otherwise
        // the tip would come back after SetTipStatus had hidden it.
        Container.SetActive(hasMeteors && !IsOver);
    }

    private IEnumerator<Wait> MoveArrow()
    {
        var rest = Arrow.Object.LocalPosition;
        // The side flips between 1 and -1: the arrow moves to 20 beyond its rest while fading in,
        // then to 20 before it while fading out.
        for (int side = 1; !IsOver; side = -side)
        {
            Arrow.FadeTo(side > 0 ? 1 : 0, SwingTime);
            Arrow.Object.LocalMoveTo(rest + (Swing * side), SwingTime);
            yield return Wait.Seconds(SwingTime);
        }
    }
}
