namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Asks the screen for the notice of what the currencies of an earlier build became.</summary>
/// <param name="starDust">All meteors granted, in star dust.</param>
/// <param name="jobMeteors">For the Warrior, Samurai, Paladin and Necromancer.</param>
public sealed class UIEventOldDataConverted(int starDust, int meteors, IReadOnlyList<int> jobMeteors, int skinStamps, int darkMeteors)
    : BaseEvent
{
    public int StarDust { get; } = starDust;

    public int Meteors { get; } = meteors;

    public IReadOnlyList<int> JobMeteors { get; } = jobMeteors;

    public int SkinStamps { get; } = skinStamps;

    public int DarkMeteors { get; } = darkMeteors;
}
