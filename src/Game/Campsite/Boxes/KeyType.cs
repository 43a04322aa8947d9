namespace Dusmere.Game;

public enum KeyType
{
    NormalKey = 0,

    /// <summary>Never brings an item that a box has given before.</summary>
    MagicKey = 1,
}
