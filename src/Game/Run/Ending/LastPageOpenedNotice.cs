namespace Dusmere.Game;

/// <summary>From now on, runs of this difficulty hold the key cards to its last page.</summary>
public sealed class LastPageOpenedNotice(int level) : Notice
{
    public int Level { get; } = level;
}
