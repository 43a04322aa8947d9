namespace Dusmere.Game;

/// <summary>A card or skill by its id, which is the same each time that a plan is rehearsed, also for cards made on the way.</summary>
internal readonly record struct PlannedMove(ulong Id, Preference Preference = default);
