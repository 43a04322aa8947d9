namespace Dusmere.Game;

/// <summary>A story has done something that no window shows; the screen has sounds for it.</summary>
public sealed class StoryTurnEvent(StoryTurn turn) : BaseEvent
{
    public StoryTurn Turn { get; } = turn;
}

public enum StoryTurn
{
    /// <summary>It cost life.</summary>
    Harm,

    /// <summary>It gave life.</summary>
    Heal,

    /// <summary>Cards have become better.</summary>
    Upgrade,
}
