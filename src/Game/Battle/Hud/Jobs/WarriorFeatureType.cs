namespace Dusmere.Game;

/// <summary>The colour of the warrior's rage.</summary>
public enum WarriorFeatureType
{
    empty = 0,
    red = 1,
    blue = 2,
    purple = 3,
    green = 4,
    black = 5,
}
