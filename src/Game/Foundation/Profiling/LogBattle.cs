namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The trace of a battle: one switch for each kind of line.</summary>
public static partial class LogBattle
{
    /// <summary>Lines of the stopwatches; independent of the other switches.</summary>
    public static bool isLogPerform
    {
        get => State.IsLogPerform;
        set => State.IsLogPerform = value;
    }

    private static TraceState State => GameContext.Current.Get<TraceState>();

    public static void LogPerform(string info)
    {
        if (isLogPerform)
        {
            Debug.LogFormat("#Perform#{0}", info);
        }
    }

    private sealed partial class TraceState
    {
        public bool IsLogPerform { get; set; }
    }
}
