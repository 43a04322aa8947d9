namespace Dusmere.Game;

/// <summary>The skills that act on the map, by their rows.</summary>
public enum MapSkill
{
    Pray = 10010,
    DestroyWall = 10012,
    Teleport = 10013,
    Meditate = 10014,
    BlessWeapon = 10016,
}
