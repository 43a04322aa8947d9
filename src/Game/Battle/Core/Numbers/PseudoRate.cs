namespace Dusmere.Game;

/// <summary>A chance that evens itself out: each miss raises it, each success lowers it.</summary>
public sealed class PseudoRate(float rate)
{
    public float currentRate { get; set; } = rate;

    public float standardRate { get; set; } = rate;
}
