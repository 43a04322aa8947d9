namespace Dusmere.Game;

public enum StoreAreaType
{
    InChina = 0,
    InHk = 1,
    InEnglishCountry = 2,
}

/// <summary>The region of the player's store account. Nobody is asked: it is always the same.</summary>
public sealed class StoreAccountExtern : Singleton<StoreAccountExtern>
{
    public StoreAreaType GetStoreAccountArea() => StoreAreaType.InEnglishCountry;
}
