namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The developers' cheat panel, and the switch that silences all debug output at every start.</summary>
public static class UICheat
{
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
}
