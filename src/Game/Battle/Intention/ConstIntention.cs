namespace Dusmere.Game;

/// <summary>The words with a fixed meaning among an intention's types.</summary>
public static class ConstIntention
{
    /// <summary>A buff intention that answers a card of the other side.</summary>
    public const string COUNTER_INTENTION_TYPE = "Counter";

    /// <summary>A buff intention that turns an incoming intention back on its actor.</summary>
    public const string REBOUND_INTENTION_TYPE = "Rebound";

    /// <summary>A buff intention that makes its role immune to an incoming intention.</summary>
    public const string IMMUNE_INTENTION_TYPE = "Immune";

    /// <summary>A buff intention that raises the intention timings as a card's would, and may start a step of its own.</summary>
    public const string BUFF_RAISE_INTENTION_TYPE = "BUFF_RAISE_TYPE";

    public const string NO_CRIT = "NO_CRIT";
    public const string PLAY_CARD_COST = "PlayCardCost";
}

public static class ConstDefaultTableDataValue
{
    public const string INTENTION_TARGET_SELF = "Self";
    public const string INTENTION_TARGET_ENEMY = "Enemy";
    public const string INTENTION_TARGET_ALL = "All";
    public const string TYPE_NULL = "NULL";
}
