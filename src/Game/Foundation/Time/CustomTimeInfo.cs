namespace Dusmere.Game;

/// <summary>A local date and time as tables write it; not checked when it is made.</summary>
public sealed record CustomTimeInfo
{
    public int Year { get; set; }

    public int Month { get; set; }

    public int Day { get; set; }

    public int Hours { get; set; }

    public int Minutes { get; set; }

    public int Seconds { get; set; }
}
