namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.Guide;
using Dusmere.Guide.UI;

/// <summary>The way to the pause while the tutorial has taken the battle's own away: from there it can be skipped.</summary>
public sealed class UIMainmenuBtnInBattle : Component, IInterfaceElement, IFrameHook
{
    private GuideWindow? aside;

    public Button BtnMainMenu { get; set; } = null!;

    public SceneObject SettingPanel { get; set; } = null!;

    /// <summary>A gear for a window that lies over this one. While the pause is open, the window makes room.</summary>
    public void ReachThrough(GuideWindow window)
    {
        if (Object.IsActive && Templates.Current.Find("Guide/Gear") is { } gear)
        {
            gear.Make("BtnPause", window.Object).Get<Button>()!.Click.Add(() =>
            {
                aside = window;
                window.Object.SetActive(false);
                SettingPanel.SetActive(true);
            });
        }
    }

    public void OnFrame()
    {
        if (aside is not null && !SettingPanel.ActiveSelf)
        {
            aside.OrNone()?.Object.SetActive(true);
            aside = null;
        }

        if (BattleUINew.Instance is { IsBackKeyFree: true } && Input.Current.Take(Key.Escape))
        {
            BtnMainMenu.Click.Invoke();
        }
    }

    protected override void OnStarted()
    {
        BtnMainMenu.Click.Add(() => SettingPanel.SetActive(true));
        Object.SetActive(GuideManager.Instance.IsGuiding);
    }
}
