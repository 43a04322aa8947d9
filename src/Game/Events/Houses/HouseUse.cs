namespace Dusmere.Game;

/// <summary>What a hero goes into a house for.</summary>
public enum HouseUse
{
    /// <summary>Something for his gold: worth another look with a fuller purse.</summary>
    Trade,

    /// <summary>His life.</summary>
    Rest,

    /// <summary>Something that is worth having at once.</summary>
    Find,
}
