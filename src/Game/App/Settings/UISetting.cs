namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.Events;

/// <summary>Volumes, mutes and language. Every change holds at once and is saved.</summary>
[TemplatePath("PopWindow/UISettingsPanelNew")]
public sealed class UISetting : PopupWindow, IFrameHook
{
    private const float LogHoldTime = 2;

    private static readonly (string Name, SystemLanguage Language)[] allLans =
        [("简体中文", SystemLanguage.Chinese), ("繁體中文", SystemLanguage.ChineseTraditional)];

    private float? holdTime;

    public UISetting() => isOpaque = false;

    public Slider? MusicSlider { get; set; }

    public Slider? SoundSlider { get; set; }

    public Toggle? BtnMusic { get; set; }

    public Toggle? BtnSound { get; set; }

    public Button? SlectLan { get; set; }

    public SceneObject? panelLan { get; set; }

    public SceneObject? panel_lanItemParent { get; set; }

    /// <summary>One language, with a button and a label "Text".</summary>
    public SceneObject? lanItem { get; set; }

    public Button? BtnBack { get; set; }

    public Button? BtnAboutUs { get; set; }

    public Label? textVersion { get; set; }

    /// <summary>Held for a while, it opens the log.</summary>
    public SceneObject? IconJian { get; set; }

    private static SettingData Settings => GameConfig.Instance.setData;

    private static AudioManager Sounds => AudioManager.Instance;

    public static string GetAppVersionCode() => $"{AppVersion.Text}({AppVersion.Code})";

    public void OnFrame()
    {
        if (holdTime is { } held && (holdTime = held + Time.Delta) > LogHoldTime)
        {
            holdTime = null;
            PopupWindowManager.Instance.Open("LogWindow");
        }
    }

    protected override void OnStarted()
    {
        BindSound(MusicSlider, BtnMusic, Settings.Musicvol, Settings.IsMuicMute, ChangeMusic, MuteMusic);
        BindSound(SoundSlider, BtnSound, Settings.SoundVol, Settings.IsSoundMute, ChangeSound, MuteSound);
        panelLan?.SetActive(false);
        SlectLan?.Click.Add(() => panelLan?.SetActive(!panelLan.ActiveSelf));
        BtnBack?.Click.Add(Close);
        BtnAboutUs?.Click.Add(static () => PopupWindowManager.Instance.showPopupWindow<UIProducerInfoPanel>());
        ConfirmBox.Write(textVersion, GetAppVersionCode());
        foreach ((string name, SystemLanguage language) in allLans)
        {
            AddLanguage(name, language);
        }

        if (IconJian is not null)
        {
            EventTriggerListener icon = IconJian.Listener();
            icon.onDown += (_, _) => holdTime = 0;
            icon.onUp += (_, _) => holdTime = null;
        }
    }

    private static void BindSound(Slider? volume, Toggle? mute, float value, bool isMute, System.Action<float> change, System.Action<bool> setMute)
    {
        if (volume is not null)
        {
            volume.Value = value;
            volume.Changed.Add(change);
        }

        if (mute is not null)
        {
            mute.SetSilently(!isMute);
            mute.Changed.Add(isOn => setMute(!isOn));
        }
    }

    private static void ChangeMusic(float value)
    {
        Settings.Musicvol = value;
        Sounds.SetMusicVolume(value);
        Sounds.SaveSoundData();
    }

    private static void ChangeSound(float value)
    {
        Settings.SoundVol = value;
        Sounds.SetSoundVolume(value);
        Sounds.SaveSoundData();
    }

    private static void MuteMusic(bool isMute)
    {
        Settings.IsMuicMute = isMute;
        Sounds.SetMusicMute(isMute);
        Sounds.SaveSoundData();
    }

    private static void MuteSound(bool isMute)
    {
        Settings.IsSoundMute = isMute;
        Sounds.SetSoundMute(isMute);
        Sounds.SaveSoundData();
    }

    private void AddLanguage(string name, SystemLanguage language)
    {
        if (panel_lanItemParent is null || lanItem is null)
        {
            return;
        }

        SceneObject item = UIExtern.AddPrefabChild(panel_lanItemParent, lanItem);
        bool isCurrent = language == LocalizationManager.Instance.userLanguage;
        if (isCurrent)
        {
            ConfirmBox.Write(SlectLan?.Object.Find<Label>("Text"), name);
        }

        if (item.Find<Label>("Text") is { } label)
        {
            label.Text = isCurrent ? name + " ✓" : name;
        }

        item.Get<Button>()?.Click.Add(() => ChangeLanguage(language));
    }

    /// <summary>Another language reloads the menu, so that everything in sight reads its texts again.</summary>
    private void ChangeLanguage(SystemLanguage language)
    {
        bool isNew = language != LocalizationManager.Instance.userLanguage;
        Close();
        if (isNew)
        {
            Settings.Language = language;
            LocalizationManager.Instance.SetLan(language);
            EventCenter.instance.Raise(new LanguageResetEvent());
            LevelManager.Instance.LoadMainMenu(false);
        }
    }
}
