namespace Dusmere.Game;

/// <summary>Where a card goes once it has acted twice. The tables write these names.</summary>
public enum AfterTwice
{
    /// <summary>It stays in the battle, even if it would burn.</summary>
    Stay = 0,

    /// <summary>It leaves the battle.</summary>
    Burn = 1,

    /// <summary>Wherever it always goes.</summary>
    AsAlways = 2,
}
