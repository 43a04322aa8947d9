namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The title screen on top of the campsite. A tap on the start button leads into the camp.</summary>
[TemplatePath("Zhucaidan/MainMenuPanel")]
public sealed partial class UIMainMenu : PopupWindow
{
    public AlphaGroup panel_buttons { get; set; } = null!;

    public float fadeTime { get; set; } = 1;

    public Button TapToStart { get; set; } = null!;

    public SceneObject btn_cheat { get; set; } = null!;

    public void OpenCheats() => PopupWindowManager.Instance.showPopupWindow<UICheat>();

    public void Setting() => PopupWindowManager.Instance.showPopupWindow<UISetting>();

    public void OpenNotice() => PopupWindowManager.Instance.showPopupWindow<UINoticePanel>();

    public void OpenContacts() => PopupWindowManager.Instance.showPopupWindow<UISeverPanel>();

    /// <summary>Goes on with the current run where it stands on its map.</summary>
    public void ContinueGame() => RunRoads.ContinueGame();

    /// <summary>The book opens when it can be seen: after the film, not behind it.</summary>
    public override void OnResume()
    {
        base.OnResume();
        Appear();
    }

    protected override void OnCreated() => btn_cheat.SetActive(UICheat.IsCompileGoldFingerOrEditor);

    protected override void OnStarted()
    {
        TapToStart.Click.Add(StartGame);
        Appear();
    }

    private void Appear()
    {
        Object.RestartAnimations("Appear", below: true);
        panel_buttons.Alpha = 0;
        panel_buttons.FadeTo(1, fadeTime);
    }

    private void StartGame()
    {
        bool asksForTutorial = Guide.GuideManager.Instance.CheckGuide();
        if (!asksForTutorial)
        {
            Close();
        }

        AwardManager.Instance.PropAward();
        if (!asksForTutorial)
        {
            EventCenter.instance.Raise(new RoadTipEvent());
        }
    }
}
