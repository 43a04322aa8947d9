namespace Dusmere.Game;

using System;

public sealed class BattleEventPlayerCardPointsChange(ulong cardDataId) : BattleEventBase
{
    public ulong CardDataId { get; } = cardDataId;
}

public sealed class BattleEventMonsterCardPointsChange : BattleEventBase;

public sealed class BattleEventPlayerFadeSpecialCards(ulong cardDataId) : BattleEventBase
{
    public ulong CardDataId { get; } = cardDataId;
}

public sealed class BattleEventMonsterFadeSpecialCards : BattleEventBase;

public sealed class BattleEventFadePlayerEndTurn(bool isHasCardToPlay) : BattleEventBase
{
    public bool IsHasCardToPlay { get; } = isHasCardToPlay;
}

/// <summary>Blocks or frees the player's hand on the battle.</summary>
public sealed class BattleEventMaskUI(bool isMask) : BattleEventBase
{
    public bool IsMask { get; } = isMask;
}

public sealed class BattleEventUIFresh : BattleEventBase;

public sealed class BattleEventAnimRebirth(BattleData_Role role) : BattleEventBase
{
    public BattleData_Role Role { get; } = role;
}

public sealed class BattleEventPlayMonsterDeathAnim : BaseEvent;

/// <summary>The action runs once everything queued for the view has been shown.</summary>
public sealed class BattleEventAnimQueueFinishCallback(Action onAnimQueueFinish) : BaseEvent
{
    public Action OnAnimQueueFinish { get; } = onAnimQueueFinish;
}

/// <summary>A role's animation has reached its hit.</summary>
public sealed class BattleActionPointEvent(bool isPlayer) : BattleEventBase
{
    public bool IsPlayer { get; } = isPlayer;
}

/// <summary>The engine starts on a card that is played or only tried out.</summary>
public sealed class BattleIntentionCardPlayedEvent : BattleEventBase;

/// <summary>A card was tried out, and the battle is as it was before.</summary>
public sealed class BattleEventCardSimulationOver(CardSimulateResult result) : BattleEventBase
{
    public CardSimulateResult CardSimulateResult { get; } = result;
}

/// <summary>One intention was resolved. <see cref="BattleAnimManager"/> replays it, and raises its commands as events on the way.</summary>
public sealed class BattleIntentionDoneEvent(CapturedBattleData capturedBattleData, bool isSimulator) : BattleEventBase
{
    public CapturedBattleData CapturedBattleData { get; } = capturedBattleData;

    /// <summary>It belongs to a preview: nothing of it has really happened.</summary>
    public bool isSimulator { get; } = isSimulator;
}
