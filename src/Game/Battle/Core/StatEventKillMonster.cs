namespace Dusmere.Game;

/// <summary>A monster was killed in battle; the account counts it.</summary>
public sealed class StatEventKillMonster(int monsterId) : BaseEvent
{
    public int monsterId { get; } = monsterId;
}
