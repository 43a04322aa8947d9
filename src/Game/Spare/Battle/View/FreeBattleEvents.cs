/*
 * Carries facts about a battle from whoever raises an event to its listeners. An event takes its
 * values in the constructor and keeps them in get-only properties, so one listener cannot replace
 * a value before the next reads it. Those without values tell only that a moment has come.
 */
namespace Dusmere.Game;

// Words of the battle's vocabulary that are free: nobody raises them, and only the older life bars listen for one.

/// <summary>The view begins to act something out.</summary>
public sealed class BattleStageStartPlaying : BattleEventBase;

public sealed class BattleStageEndPlaying : BattleEventBase;

/// <summary>
/// Both numbers are kept as given; nothing here checks their sign or how they relate.
/// </summary>
public sealed class BattleEventShieldTextFresh(int originLayer, int changeLayer, bool targetIsPlayer) : BattleEventBase
{
    public int OriginLayer { get; } = originLayer;

    public int ChangeLayer { get; } = changeLayer;

    public bool TargetIsPlayer { get; } = targetIsPlayer;
}

public sealed class BattleDataInitedEvent : BattleEventBase;

public sealed class BattleEvent_BeforeCardPlaying : BaseEvent;

public sealed class BattleEvent_Start2SelectCards : BaseEvent;

public sealed class BattleEventAfterDiscardCard : BattleEventBase;

public sealed class BattleEventCardAnimationPlayedEnd : BattleEventBase;

public sealed class BattleEventPopAChest : BattleEventBase;

public sealed class BattleEventTest_TimingStartBattle : BaseEvent;

public sealed class BattleEventAddCustomIntention(BattleData_Intention intention, BattleData_Role role) : BattleEventBase
{
    public BattleData_Intention battleDataIntention { get; } = intention;

    public BattleData_Role aRole { get; } = role;
}

public sealed class BattleEventAddHandCard(BattleData_Role role, BattleData_Card card) : BattleEventBase
{
    public BattleData_Role Role { get; } = role;

    public BattleData_Card Card { get; } = card;
}

/// <summary>
/// Names only the side, so a listener that needs the cards has to find them itself.
/// </summary>
public sealed class BattleEventAllHandToGrave(bool isTargetPlayer) : BattleEventBase
{
    public bool IsTargetPlayer { get; } = isTargetPlayer;
}

public sealed class BattleEventMonsterCardGraveToDeck(BattleData_Card[] cards) : BattleEventBase
{
    /// <summary>
    /// The caller's own array, not a copy: a change made to it after raising shows here too.
    /// </summary>
    public BattleData_Card[] Cards { get; } = cards;
}

public sealed class BattleEventUpdateMonsterHpPredicted(BattleData_Card card, bool isPredicted) : BattleEventBase
{
    public BattleData_Card BattleDataCard { get; } = card;

    public bool IsPredicted { get; } = isPredicted;
}
