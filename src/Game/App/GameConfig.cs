namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Global options of the program.</summary>
public sealed partial class GameConfig : Singleton<GameConfig>
{
    public SettingData setData => field ??= new SettingData { Language = LocalizationManager.Instance.userLanguage };

    /// <summary>Sets the engine options, the language and the logger. Volumes and language chosen before stay.</summary>
    public void Init()
    {
        GameLoop.Current.Clock.StepRate = 30;
        LanguageFonts.Define(Fonts.Current);
        LocalizationManager.Instance.Init();

        // Before the file is chosen: its place is told only when something will be written there.
        Logger.Enable = StartOptions.Current.KeepsLog;
        Logger.Init(
        [
            new LogConfig
            {
                Name = "errorLogger",
                Type = "File",
                Enable = true,
                LogLevel = LogLevel.Log,
                LogFilter = 31,
                LogFile = System.DateTime.Now.ToString("yy-MM-dd-HH-MM", System.Globalization.CultureInfo.InvariantCulture) + ".txt",
            },
        ]);
        Logger.LogLevel = LogLevel.Log;
        _ = setData;
    }
}

/// <summary>The player's settings while the game runs; the account keeps a copy.</summary>
public sealed class SettingData
{
    public SystemLanguage Language { get; set; }

    public float Musicvol { get; set; } = 1;

    public float SoundVol { get; set; } = 1;

    public bool IsMuicMute { get; set; }

    public bool IsSoundMute { get; set; }

    public float GetMusicVolWithMute => IsMuicMute ? 0 : Musicvol;
}
