namespace Dusmere.Game;

// No rule raises or hears these: they belong to the view, the HUD and the developer's tools.

/// <summary>A battle came out of the archive.</summary>
public sealed class BattleEventRecoverLastBattle : BaseEvent;

public sealed class BattleEventDestroyBattle : BattleEventBase;

/// <summary>The view begins to act something out.</summary>
public sealed class BattleStageStartPlaying : BattleEventBase;

public sealed class BattleStageEndPlaying : BattleEventBase;

/// <summary>The cheat panels' button.</summary>
public sealed class BattleEventKillEnemy : BattleEventBase;

/// <summary>The HUD drops all its buff icons.</summary>
public sealed class BattleEventTest_ClearBuff : BaseEvent;

public sealed class BattleEventCardGraveToHand(BattleData_Card card, BattleData_Role role) : BattleEventBase
{
    public BattleData_Card Card { get; } = card;

    public BattleData_Role Role { get; } = role;
}

public sealed class BattleEventDissolveCard(BattleData_Card card) : BattleEventBase
{
    public BattleData_Card Card { get; } = card;
}

/// <summary>A card is held or let go; while it is held, the monster's bars show what would be left.</summary>
public sealed class BattleEventDragCardTip(bool mouseDown) : BattleEventBase
{
    public BattleEventDragCardTip(CardSimulateResult result)
        : this(mouseDown: true) => (num, shieldNum, hp) = (result.damage, result.shield, result.hp);

    public bool mouseDown { get; } = mouseDown;

    /// <summary>The card's damage.</summary>
    public int num { get; }

    public int shieldNum { get; }

    public int hp { get; }
}

public sealed class BattleEventTipCardSimulatorResult(CardSimulateResult simulateResult) : BattleEventBase
{
    public CardSimulateResult simulateResult { get; } = simulateResult;
}

public sealed class BattleEventShieldTextFresh(int originLayer, int changeLayer, bool targetIsPlayer) : BattleEventBase
{
    public int OriginLayer { get; } = originLayer;

    public int ChangeLayer { get; } = changeLayer;

    public bool TargetIsPlayer { get; } = targetIsPlayer;
}

// Words of the vocabulary that are free: nobody raises or hears them.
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

public sealed class BattleEventAllHandToGrave(bool isTargetPlayer) : BattleEventBase
{
    public bool IsTargetPlayer { get; } = isTargetPlayer;
}

public sealed class BattleEventMonsterCardGraveToDeck(BattleData_Card[] cards) : BattleEventBase
{
    public BattleData_Card[] Cards { get; } = cards;
}

public sealed class BattleEventUpdateMonsterHpPredicted(BattleData_Card card, bool isPredicted) : BattleEventBase
{
    public BattleData_Card BattleDataCard { get; } = card;

    public bool IsPredicted { get; } = isPredicted;
}
