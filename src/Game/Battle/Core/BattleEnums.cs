namespace Dusmere.Game;

/// <summary>How a card last left the hand.</summary>
public enum ELeaveHandType
{
    NONE = 0,
    PLAYED = 1,
    DISCARD = 2,
}

/// <summary>Where a card goes after its current play; NULL leaves it to the card's row.</summary>
public enum ECardPlayedTypeOnce
{
    NULL = 0,
    HAND = 1,
    DECK = 2,
    GRAVE = 3,
    EXILE = 4,
}

/// <summary>Why a card can or can't be played.</summary>
public enum PlayResult
{
    NotInit = 0,
    Success = 1,
    ParaIsNull = 2,
    Frozen = 3,
    ManaLimit = 4,
    ActionLimit = 5,
    ConditionLimit = 6,
    BuffForbid = 7,
}

public enum BattleState
{
    Start = 0,
    Init = 1,
    Fighting = 2,
    BattleEnd = 3,
}

/// <summary>The zones of one side, as the rules name them to the view.</summary>
public enum ECardZone
{
    Hand = 0,
    Deck = 1,
    Grave = 2,
    Exile = 3,

    /// <summary>Where new cards appear.</summary>
    Create = 4,

    /// <summary>Where a played or stolen card is shown.</summary>
    Display = 5,
    KeyCardFuse = 6,
}
