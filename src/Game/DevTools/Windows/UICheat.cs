namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The developers' cheat panel, and the switch that silences all debug output at every start.</summary>
[TemplatePath("PopWindow/UICheat")]
public sealed partial class UICheat : SwitchWindow
{
    public const string key_killEnemy = "cheat_killEnemy";
    public const string key_screenLog = "cheat_screenLog";
    public const string key_battleLog = "cheat_battleLog";
    public const string key_detailLog = "cheat_detailLog";
    public const string key_Log = "cheat_Log";

    /// <summary>Whether any screen offers a way into the developer tools.</summary>
    public static bool IsCompileGoldFingerOrEditor => DeveloperTools.Instance.IsOn;

    /// <summary>Called when the loading screen is made: play is silent, unless a developer asked for the log.</summary>
    public static void Init()
    {
        LogViewerExtern.Enable = false;
        TestConfigManager.Instance.IsOpenKillEnemy = false;
        LogBattle.isLog = false;
        LogBattle.isLogDetail = false;
        Logger.Enable = StartOptions.Current.KeepsLog;
        EngineConsole.Current.OutputEnabled = Logger.Enable;
        LogAllInfos();
    }

    public static void LogAllInfos()
    {
        Debug.Log("#log#log IsCompileGoldFingerOrEditor " + IsCompileGoldFingerOrEditor);
        Debug.Log("#log#log killEnemy " + TestConfigManager.Instance.IsOpenKillEnemy);
        Debug.Log("#log#log Logger " + Logger.Enable);
        Debug.Log("#log#log screenLog " + LogViewerExtern.Enable);
        Debug.Log("#log#log logBattle " + LogBattle.isLog);
        Debug.Log("#log#log logDetail " + LogBattle.isLogDetail);
    }

    public static bool LoadKeys(string key, bool defaultBool) => Preferences.Current.GetInt(key, defaultBool.ToInt()) == 1;

    public static void SetBool(string key, bool value) => Preferences.Current.SetInt(key, value.ToInt());

    public void OnClose() => Close();

    /// <summary>The switches are noted but never read back: every start is silent.</summary>
    public override void OnClosed()
    {
        base.OnClosed();
        SetBool(key_killEnemy, TestConfigManager.Instance.IsOpenKillEnemy);
        SetBool(key_screenLog, LogViewerExtern.Enable);
        SetBool(key_battleLog, LogBattle.isLog);
        SetBool(key_detailLog, LogBattle.isLogDetail);
        SetBool(key_Log, Logger.Enable);
        Preferences.Current.SaveSoon();
        LogAllInfos();
    }
}
