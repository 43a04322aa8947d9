namespace Dusmere.Guide.UI;

using Dusmere.Engine;
using Dusmere.Game;

/// <summary>
/// A window of the storyteller. It leaves everything in sight, and goes only with its step: the back key reads on like a
/// click where a click anywhere would, and does nothing where the player is to do something.
/// </summary>
public abstract class GuideWindow : PopupWindow
{
    protected GuideWindow() => isOpaque = isHideSecene = isHideMainUI = CanCloseByBackKey = false;

    /// <summary>Seconds for which new words take no click, so that none is skipped by a click meant for the last.</summary>
    public float StartAnimationHangoverTime { get; set; } = 0.45f;

    public static bool IsOnTop => PopupWindowManager.Instance.GetTopWindow() is GuideWindow;

    protected static GuideManager Manager => GuideManager.Instance;

    /// <summary>Whether the pause of a battle can be opened meanwhile: from there the tutorial can be skipped.</summary>
    protected virtual bool HasPause => true;

    /// <summary>The button that reads on.</summary>
    protected virtual Button? Next => null;

    public override bool IsOverlayMainUI() => true;

    public override bool OnBackKey()
    {
        if (!Object.ActiveSelf)
        {
            BattleUINew.Instance?.ClosePanels();
            return true;
        }

        if (Next is { IsUsable: true } next)
        {
            next.Click.Invoke();
        }

        return true;
    }

    public void Btn_BackDisable() => Next?.Interactable = false;

    public void Btn_BackEnable() => Tweens.Delay(StartAnimationHangoverTime, MakeBtn_BackEnable).SetTarget(Object);

    public void MakeBtn_BackEnable() => Next?.Interactable = true;

    protected override void OnCreated()
    {
        LetRead();
        if (HasPause)
        {
            GameLoop.Current.Scenes.Find<UIMainmenuBtnInBattle>()?.ReachThrough(this);
        }
    }

    protected void LetRead()
    {
        Btn_BackDisable();
        Btn_BackEnable();
    }
}
