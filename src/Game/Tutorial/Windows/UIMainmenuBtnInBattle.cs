namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.Guide;

/// <summary>The way to the pause while the tutorial has taken the battle's own away: from there it can be skipped.</summary>
public sealed class UIMainmenuBtnInBattle : Component, IInterfaceElement, IFrameHook
{
    public Button BtnMainMenu { get; set; } = null!;

    public SceneObject SettingPanel { get; set; } = null!;

    public void OnFrame()
    {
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
