namespace Dusmere.Game;

/// <summary>A quiet tune for the windows after a defeat, where all other music holds its breath.</summary>
public static class Lament
{
    private const string Tune = "Lament";

    /// <summary>It begins after so many seconds, and ends with the window.</summary>
    public static void PlayIn(Window window, float seconds)
    {
        TimerManager.Instance.addDelayTimerf(seconds, static _ => AudioManager.Shot(Tune), window);
        window.AtEnd(static () => AudioManager.StopSoundEffectByName(Tune));
    }
}
