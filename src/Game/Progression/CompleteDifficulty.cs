namespace Dusmere.Game;

/// <summary>A difficulty was cleared; <see cref="BaseEvent.defaultInt"/> is its level.</summary>
public sealed class CompleteDifficulty(int difficulty) : BaseEvent(aDefaultInt: difficulty);
