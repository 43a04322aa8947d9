namespace Dusmere.Simulator;

/// <summary>How a run is played on the screen; each way includes those before it.</summary>
public enum Haste
{
    /// <summary>One tap for one answer.</summary>
    Calm,

    /// <summary>Double clicks, the back key, and looks into books, piles and the pause. None of it may change the run.</summary>
    Hasty,

    /// <summary>The program is closed at any moment and started again.</summary>
    Closing,
}
