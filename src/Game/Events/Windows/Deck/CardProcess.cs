namespace Dusmere.Game;

/// <summary>What the deck's window is opened for.</summary>
public enum CardProcess
{
    VIEW = 0,
    DELETE = 1,
    UPGRADE = 2,
    SELECTCARD = 3,
}
