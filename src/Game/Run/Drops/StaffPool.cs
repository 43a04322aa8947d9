namespace Dusmere.Game;

/// <summary>Where a row of <c>DropStaff</c> is offered: its column <c>dropWhere</c>.</summary>
public enum StaffPool
{
    Buildings = 0,
    LevelUp = 1,
    Mimic = 3,
    RunStart = 4,
}
