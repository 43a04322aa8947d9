namespace Dusmere.Game;

/// <summary>When on its way the monster's card takes effect: as it sets out for a place, or a moment later.</summary>
public enum EMonsterPlayType
{
    WhenToDisplayZone = 0,
    WhenToDisplayZoneDelay = 1,
    WhenToDetailZone = 2,
    WhenToDetailZoneDelay = 3,
    WhenToGraveZone = 4,
    WhenToGraveZoneDelay = 5,
}
