namespace Dusmere.Game;

/// <summary>Which pile the player looks through.</summary>
public enum ECardShowZone
{
    CLOSE = 0,
    PLAYER_DECK = 1,
    PLAYER_GRAVE = 2,
    ENEMY_DECK = 3,
    ENEMY_GRAVE = 4,
}
