namespace Dusmere.Game;

using Dusmere.ProtoConfig;

/// <summary>The hero is given this rune; it does its work once it has been seen.</summary>
public sealed class RuneGainNotice(Rune rune) : AbilityGainNotice
{
    public Rune Rune { get; } = rune;
}
