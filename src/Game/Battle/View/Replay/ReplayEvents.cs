namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>The replay asks a side's figure to act.</summary>
public sealed class BattleAnimEvtPlayIntentionRoleAnim(bool isPlayer, IReadOnlyList<string> actionListName) : BattleEventBase
{
    public bool isPlayer { get; } = isPlayer;

    public IReadOnlyList<string> ActionListName { get; } = actionListName;

    /// <summary>One of the movements; none when there are none.</summary>
    public string? GetRandomAttack() => ActionListName.Count > 0 ? ShowRandom.Current.Pick(ActionListName) : null;
}

/// <summary>A side's figure makes a movement that nothing waits for.</summary>
public sealed class BattleAnimEvtPlayGesture(bool isPlayer, string animName) : BattleEventBase
{
    public bool IsPlayer { get; } = isPlayer;

    public string AnimName { get; } = animName;
}

public sealed class BattleAnimEvtPlayRoleHitAnim(bool isPlayer) : BattleEventBase
{
    /// <summary>The side that is struck.</summary>
    public bool IsPlayer { get; } = isPlayer;
}

/// <summary>A side's figure stands stock-still while its cards and skills are forbidden.</summary>
public sealed class BattleAnimEvtToggleForbidAnim(bool isPlayer, bool isForbid) : BattleEventBase
{
    public bool IsPlayer { get; } = isPlayer;

    public bool IsForbid { get; } = isForbid;
}

/// <summary>A figure's attack is over.</summary>
public sealed class BattleAttackFinishEvent(bool isPlayer, string roleName, string animName) : BattleEventBase
{
    public bool IsPlayer { get; } = isPlayer;

    public string RoleName { get; } = roleName;

    public string AnimName { get; } = animName;
}

/// <summary>The beaten monster's cards burn away with it.</summary>
public sealed class BattleEventMeltMonsterHand : BattleEventBase;

/// <summary>A card that the hero has played needn't wait for the rest of what it does.</summary>
public sealed class BattleEventPlayWaitQueueCard(BattleData_Card card) : BattleEventBase
{
    public BattleData_Card Card { get; } = card;
}
