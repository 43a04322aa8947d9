namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>
/// The developer's trace of a battle: one operation for each kind of line, which builds its text only when its switch is
/// on. Most lines are collected and printed in large pieces; see <see cref="BattleLogBatcher"/>.
/// </summary>
public static partial class LogBattle
{
    /// <summary>Whether a card is only being tried out.</summary>
    internal static bool IsSimulating => GameContext.Current.Find<BattleDataCenter>() is { IsSimulating: true };

    private static BattleLogBatcher Batcher => GameContext.Current.Get<BattleLogBatcher>();

    /// <summary>Collects a line, or prints it when the details are on.</summary>
    public static void logMaxStr(string str)
    {
        if (!isLog)
        {
            return;
        }

        if (isLogDetail)
        {
            Debug.Log(str);
        }
        else
        {
            Batcher.Add(str);
        }
    }

    /// <summary>Collects a line; the colour is for viewers that know colours.</summary>
    public static void LogColor(string aStr, string color = "") => logMaxStr(aStr);

    /// <summary>Collects a line, unless a card is only being tried out.</summary>
    public static void NoticeWithoutSimu(string aStr, string color = "")
    {
        if (isLogSimulate || !IsSimulating)
        {
            LogColor(aStr, color);
        }
    }

    /// <summary>Prints a line with the frame and the time at once.</summary>
    public static void LogFrame(string title, string info)
    {
        if (isLog)
        {
            Debug.LogFormat("{0}f:{1} t{2:f4} {3}", title, Time.FrameCount, Time.UnscaledNow, info);
        }
    }

    public static void LogPerform(string info) => StopwatchManager.Log(info);

    /// <summary>Prints the next piece of what was collected.</summary>
    public static void timUp(Timer t) => Batcher.PrintNext(t);

    private static bool On(bool own) => own && isLog;
}
