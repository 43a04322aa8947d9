namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;
using Dusmere.Guide;

/// <summary>
/// The banner that opens each of the player's turns. While it shows he can't drag cards, so it folds as soon as he presses
/// anywhere, and it never lies over what he has opened; else the turn loop takes it away.
/// </summary>
[TemplatePath("PopWindow/PlayerTurn")]
public sealed class PlayerTurnUI : UIPopupTipsWindow, IFrameHook
{
    private const float FoldTime = 0.12f;

    private Tween? show;

    public SceneObject MainPanel { get; set; } = null!;

    public LocalizedText TextRound { get; set; } = null!;

    /// <summary>Keeps the pointer from the battle while the tutorial speaks.</summary>
    public SceneObject Cover { get; set; } = null!;

    public void OnFrame()
    {
        bool isPressed = !Cover.ActiveSelf && Input.Current.Pointer.WentDown;
        if (show is { IsActive: true } && (isPressed || BattleUINew.Instance is { IsPlayerElsewhere: true }))
        {
            show.Stop();
            MainPanel.ScaleTo(MainPanel.LocalScale with { Y = 0 }, FoldTime);
            EventCenter.instance.Raise(new GuideEventNotifyDragCardEnable(isCanDragCard: !Cover.ActiveSelf));
        }
    }

    protected override void OnCreated() => EventCenter.instance.Raise(new GuideEventNotifyDragCardEnable(isCanDragCard: false));

    protected override void OnStarted()
    {
        Cover.SetActive(GuideManager.Instance.IsGuiding);
        TextRound.SetTextByKey("UIBattleRoundTitle", int.Max(1, BattleDataCenter.Instance.CurrentRoundNum));
        MainPanel.LocalScale = new Vector3(0, 1, 1);
        show = Tweens.Sequence()
            .InsertCallback(0.3f, static () => AudioManager.Shot("YourTurn"))
            .Insert(0.3f, MainPanel.ScaleTo(1, 0.25f).SetEase(Ease.OutBack))
            .Insert(1.25f, MainPanel.ScaleTo(new Vector3(1, 0, 1), 0.2f).SetEase(Ease.InBack))
            .SetTarget(Object);
    }
}
