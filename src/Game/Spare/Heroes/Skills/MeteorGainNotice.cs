namespace Dusmere.Game;

/// <summary>The hero has found so many meteors.</summary>
public sealed class MeteorGainNotice(int count) : AbilityGainNotice
{
    public int Count { get; } = count;
}
