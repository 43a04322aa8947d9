namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.SpritesUtils;

/// <summary>The title screen on top of the campsite. A tap on the start button leads into the camp.</summary>
[TemplatePath("Zhucaidan/MainMenuPanel")]
public sealed class UIMainMenu : PopupWindow
{
    public UIMainMenu() => isOpaque = false;

    public AlphaGroup? panel_buttons { get; set; }

    public float fadeTime { get; set; } = 1;

    public Button? TapToStart { get; set; }

    public Button? SettingBtn { get; set; }

    public Image? EdgImage { get; set; }

    public void Setting() => PopupWindowManager.Instance.showPopupWindow<UISetting>();

    /// <summary>Goes on with the current run where it stands on its map.</summary>
    public void ContinueGame()
    {
        PlayerData run = PlayerData.Instance;
        run.SetNormalData();
        run.CurrentMap = run.currentChapter?.mapData;
        LevelManager.Instance.LoadExlporeScene(null, false);
    }

    public void ExitGame() => Host.Current?.Quit();

    /// <summary>There is nothing behind the title: stepping back leaves the game.</summary>
    public override bool OnBackKey()
    {
        Preferences.Current.Save();
        ExitGame();
        return true;
    }

    protected override void OnStarted()
    {
        SettingBtn?.Click.Add(Setting);
        TapToStart?.Click.Add(StartGame);
        if (panel_buttons is not null)
        {
            panel_buttons.Alpha = 0;
            panel_buttons.FadeTo(1, fadeTime);
        }

        if (EdgImage is not null)
        {
            EdgImage.Sprite = SpritesLoader.Instance.GetSprite("Logo", "Logo");
        }
    }

    protected override void OnDestroyed()
    {
        SpriteSets.Current.Release("Title");
        SpriteSets.Current.Release("Logo");
    }

    private void StartGame()
    {
        Close();
        EventCenter.instance.Raise(new RoadTipEvent());
    }
}
