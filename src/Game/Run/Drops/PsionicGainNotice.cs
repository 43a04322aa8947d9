namespace Dusmere.Game;

/// <summary>The necromancer has just been given so many psionic points.</summary>
public sealed class PsionicGainNotice(int points) : Notice
{
    public int PsionicNum { get; } = points;
}
