/*
 * Connects the controls of the settings window to the stored settings, the audio and the
 * localization. OnStarted fills the controls and adds their handlers; after that, sound changes go
 * through BindSound and a language choice through ChangeLanguage. BindSounds is public and static,
 * so another window can offer the same sliders without opening this one. OnFrame serves only the
 * hidden log, timing how long the icon is held.
 */
namespace Dusmere.Game;

using System;
using Dusmere.Engine;
using Dusmere.Events;

/// <summary>Volumes, mutes and language. Every change holds at once and is saved.</summary>
[TemplatePath("PopWindow/UISettingsPanelNew")]
public sealed class UISetting : PopupWindow, IFrameHook
{
    private const float LogHoldTime = 2;

    private static readonly (string Name, SystemLanguage Language)[] allLans =
        [("简体中文", SystemLanguage.Chinese), ("繁體中文", SystemLanguage.ChineseTraditional)];

    /// <summary>
    /// Seconds for which the icon has been held, or null while nothing is being timed. Pressing
    /// sets it to 0, letting go sets it to null.
    /// </summary>
    private float? dTimeHoldIcon;

    public UISetting() => isOpaque = false;

    public Slider MusicSlider { get; set; } = null!;

    public Slider SoundSlider { get; set; } = null!;

    public Toggle BtnMusic { get; set; } = null!;

    public Toggle BtnSound { get; set; } = null!;

    public Button SlectLan { get; set; } = null!;

    public SceneObject panelLan { get; set; } = null!;

    public SceneObject panel_lanItemParent { get; set; } = null!;

    /// <summary>One language, with a button, a label "Text" and a mark "Chosen".</summary>
    public SceneObject lanItem { get; set; } = null!;

    public Button BtnBack { get; set; } = null!;

    public Button BtnAboutUs { get; set; } = null!;

    public Label textVersion { get; set; } = null!;

    /// <summary>Held for a while, it opens the log.</summary>
    public SceneObject IconJian { get; set; } = null!;

    private static SettingData Settings => GameConfig.Instance.setData;

    public static string GetAppVersionCode() => $"{Device.Current.Version}({Device.Current.VersionCode})";

    /// <summary>Lets two sliders, each with its switch, show and change the volumes.</summary>
    public static void BindSounds(Slider music, Toggle hasMusic, Slider sound, Toggle hasSound)
    {
        // The callback writes volume and mute together, so one handler can serve both the slider
        // and its switch.
        BindSound(music, hasMusic, Settings.Musicvol, Settings.IsMuicMute, static (volume, isMute) =>
            (Settings.Musicvol, Settings.IsMuicMute) = (volume, isMute));
        BindSound(sound, hasSound, Settings.SoundVol, Settings.IsSoundMute, static (volume, isMute) =>
            (Settings.SoundVol, Settings.IsSoundMute) = (volume, isMute));
    }

    /// <summary>An open list of languages is a step of its own.</summary>
    public override bool OnBackKey()
    {
        // With the list open, the first press only hides it and the next one reaches the base
        // class.
        if (!panelLan.ActiveSelf)
        {
            return base.OnBackKey();
        }

        panelLan.SetActive(false);
        return true;
    }

    public void OnFrame()
    {
        // The sum is stored and compared in one step: 1.99 held plus a frame of 0.02 gives 2.01,
        // which passes the limit. While the field is null nothing is added.
        if (dTimeHoldIcon is { } held && (dTimeHoldIcon = held + Time.Delta) > LogHoldTime)
        {
            // Ends the timing, so that one long press opens the log once and not again on each
            // further frame.
            dTimeHoldIcon = null;
            Debug.Log(PopupWindowManager.Instance.showPopupWindow<LogWindow>() is null
                ? "#Log#Show log window null"
                : "#Log#Show log window");
        }
    }

    protected override void OnStarted()
    {
        BindSounds(MusicSlider, BtnMusic, SoundSlider, BtnSound);
        panelLan.SetActive(false);
        SlectLan.Click.Add(() => panelLan.SetActive(!panelLan.ActiveSelf));
        BtnBack.Click.Add(Close);
        BtnAboutUs.Click.Add(static () => PopupWindowManager.Instance.showPopupWindow<UIProducerInfoPanel>());
        textVersion.Text = GetAppVersionCode();
        foreach ((string name, var language) in allLans)
        {
            AddLanguage(name, language);
        }

        var icon = IconJian.Listener();
        icon.onDown += (_, _) => dTimeHoldIcon = 0;
        icon.onUp += (_, _) => dTimeHoldIcon = null;
    }

    /// <summary>The switch is on while there is sound; a muted slider is pale and keeps its place.</summary>
    private static void BindSound(Slider? slider, Toggle? sounding, float volume, bool isMute, Action<float, bool> store)
    {
        // A slider without its switch, or a switch without its slider, is left unbound.
        if (slider is null || sounding is null)
        {
            return;
        }

        // Both controls get their values before the handlers are added below, so filling them in
        // stores and saves nothing.
        slider.Value = volume;
        sounding.SetSilently(!isMute);
        ShowMute();
        slider.Changed.Add(_ => Apply());
        sounding.Changed.Add(_ => Apply());

        // Also called once before any change, so a sound that was muted earlier is pale from the
        // start.
        void ShowMute() => slider.Object.GetOrAdd<AlphaGroup>().Alpha = sounding.Value ? 1 : 0.45f;

        void Apply()
        {
            ShowMute();
            // The switch means "sounding" and the setting means "mute", hence the negation. Muting
            // keeps the slider's value: at 0.8 with the switch off, (0.8, true) is stored, and
            // switching on again brings back 0.8. This comes before the calls to AudioManager,
            // which are passed no values.
            store(slider.Value, !sounding.Value);
            AudioManager.Instance.SetVolume();
            AudioManager.Instance.SaveSoundData();
        }
    }

    private void AddLanguage(string name, SystemLanguage language)
    {
        var item = UIExtern.AddPrefabChild(panel_lanItemParent, lanItem);
        bool isCurrent = language == LocalizationManager.Instance.userLanguage;
        // The button that opens the list bears the name of the language in use. If that language
        // isn't in allLans, the button keeps the text of its template.
        if (isCurrent)
        {
            SlectLan.Object.Find<Label>("Text")?.Text = name;
        }

        if (item.Find<Label>("Text") is { } label)
        {
            label.Text = name;
            label.Color = isCurrent ? ColorClass.colorCanBuy : ColorClass.colorYuYanAn;
        }

        item.Name = language.ToString();
        item.Find("Chosen")?.SetActive(isCurrent);
        item.Get<Button>()?.Click.Add(() => ChangeLanguage(language));
    }

    /// <summary>Another language reloads the menu, so that everything in sight reads its texts again.</summary>
    private void ChangeLanguage(SystemLanguage language)
    {
        // Choosing the language already in use just closes the window, without a reload.
        bool isNew = language != LocalizationManager.Instance.userLanguage;
        Close();
        if (isNew)
        {
            // The new language is stored and set before the event and the reload, so that
            // listeners and the rebuilt menu read their texts in it.
            Settings.Language = language;
            LocalizationManager.Instance.SetLan(language);
            EventCenter.instance.Raise(new LanguageResetEvent());
            LevelManager.Instance.LoadMainMenu(false);
        }
    }
}
