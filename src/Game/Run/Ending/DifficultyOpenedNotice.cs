namespace Dusmere.Game;

/// <summary>The job may now be played at this difficulty.</summary>
public sealed class DifficultyOpenedNotice(int level) : Notice
{
    public int Level { get; } = level;
}
