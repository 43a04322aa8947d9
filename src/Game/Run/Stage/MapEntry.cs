namespace Dusmere.Game;

/// <summary>Why the hero comes to the map. The run's records are ready by then; the screen only chooses its clouds by it.</summary>
public enum MapEntry
{
    NewRun,
    Continued,
    AfterBattle,
    NextFloor,

    /// <summary>The floor's cells were thrown away, to be built anew.</summary>
    RebuiltFloor,
    FloorStart,
    BeforeBattle,
}
