namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Numerics;

/// <summary>
/// The player dropped a card onto the battle. <see cref="BattleData_BattleInfo"/> notes the play, then <see cref="PlayerAI"/> has
/// it shown and plays it.
/// </summary>
public sealed class BattleEventPlayerPlayCard(BattleData_Card card, Action<bool>? callback = null) : BattleEventBase
{
    public BattleData_Card Card { get; } = card;

    /// <summary>Hears whether the card is in the hand and the play goes ahead.</summary>
    public Action<bool>? Callback { get; } = callback;
}

/// <summary>
/// The monster's controller chose a card. The stage, <see cref="BattleViewManager_Cards"/> or <see cref="InstantStage"/>, shows
/// it and then plays it by <see cref="BattleData_Role.PlayCard"/>.
/// </summary>
public sealed class BattleEventMonsterPlayCard(BattleData_Card card, BattleData_Role role) : BattleEventBase
{
    public BattleData_Card Card { get; } = card;

    public BattleData_Role Role { get; } = role;
}

/// <summary>A card enters the rules: <see cref="IntentionLogicManager"/> resolves it at once. The view has shown it before.</summary>
public sealed class BattleViewCardPlayedEvent(BattleData_Card cardData, BattleData_Role role) : BattleEventBase
{
    public BattleData_Card cardData { get; } = cardData;

    public BattleData_Role role { get; } = role;
}

public sealed class BattleEvent_AfterCardPlayed : BaseEvent;

/// <summary>The hand is empty or no action is left.</summary>
public sealed class BattleEventPlayAllCard(BattleData_Role role) : BaseEvent
{
    public BattleData_Role Role { get; } = role;
}

public sealed class BattleEventGetHandCard(BattleData_Role role, BattleData_Card card) : BattleEventBase
{
    public BattleData_Role Role { get; } = role;

    public BattleData_Card Card { get; } = card;
}

public sealed class BattleEventMissHandCard(BattleData_Role role, BattleData_Card card) : BattleEventBase
{
    public BattleData_Role Role { get; } = role;

    public BattleData_Card Card { get; } = card;
}

public sealed class BattleEventRecordDiscardCard(BattleData_Card card) : BattleEventBase
{
    public BattleData_Card Card { get; } = card;
}

/// <summary>The view will have one more card to move.</summary>
public sealed class BattleEventAddCardTranslateCmd : BattleEventBase;

public sealed class BattleEventMoveHandToGrave(List<BattleData_Card> cardList, BattleData_Role role, bool isNeedShow) : BaseEvent
{
    public List<BattleData_Card> CardList { get; } = cardList;

    public BattleData_Role Role { get; } = role;

    public bool IsNeedShow { get; } = isNeedShow;
}

/// <summary>Cards fly to the zone in which key cards are fused, each on a curve bent by these factors.</summary>
public sealed class BattleEventMoveToKeyCardZone(List<BattleData_Card> cardList, Vector3 curveCoe) : BaseEvent
{
    public List<BattleData_Card> CardList { get; } = cardList;

    public Vector3 CurveCoe { get; } = curveCoe;
}

public sealed class BattleEventPlayDeckGraveEffect(ECardZone cardLocation) : BaseEvent
{
    public ECardZone CardLocation { get; } = cardLocation;
}

public sealed class BattleEventPlayDeckGraveNew(ECardZone cardLocation) : BaseEvent
{
    public ECardZone CardLocation { get; } = cardLocation;
}

/// <summary>The last cards played, oldest first.</summary>
public sealed class BattleEventBattleInfoChange(Queue<BattleStepData_CardAttack> cardRecordQueue) : BattleEventBase
{
    public Queue<BattleStepData_CardAttack> CardRecordQueue { get; } = cardRecordQueue;
}

/// <summary>A card was made during the battle: the view makes its card object in a zone of a side.</summary>
public sealed class BattleEventCreateCard(BattleData_Card card, bool isPlayerZone, ECardZone zone) : BattleEventBase
{
    public BattleData_Card Card { get; } = card;

    public bool IsPlayerZone { get; } = isPlayerZone;

    public ECardZone Zone { get; } = zone;
}

/// <summary>A card has a new owner: the view binds its card object to that role.</summary>
public sealed class BattleEventCardOwnerChanged(BattleData_Card card, BattleData_Role owner) : BattleEventBase
{
    public BattleData_Card Card { get; } = card;

    public BattleData_Role Owner { get; } = owner;
}
