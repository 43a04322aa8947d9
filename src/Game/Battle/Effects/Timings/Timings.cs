namespace Dusmere.Game;

public sealed class TimingBattleStart() : TimingVKRBase(ETiming.WhenCombatStart, null);

public sealed class TimingBattleEnd() : TimingVKRBase(ETiming.WhenCombatEnd, null);

public sealed class TimingWhenRoleStartTurn(BattleData_Role role) : TimingVKRBase(ETiming.WhenRoleStartTurn, role);

public sealed class TimingWhenRoleEndTurn(BattleData_Role role) : TimingVKRBase(ETiming.WhenRoleEndTurn, role);

/// <summary>Comes after the draw at the end of a turn.</summary>
public sealed class TimingAfterRoleEndTurn(BattleData_Role role) : TimingVKRBase(ETiming.AfterRoleEndTurn, role);

/// <summary>A card was accepted; none of its intentions has run yet.</summary>
public sealed class TimingWhenRoleCardPlaying(BattleData_Role role) : TimingVKRBase(ETiming.WhenRoleCardPlaying, role);

/// <summary>Comes before each pass of a card's effects.</summary>
public sealed class TimingWhenCardEffectMulti(BattleData_Role role) : TimingVKRBase(ETiming.WhenCardEffectMulti, role);

public sealed class TimingAfterRoleCardPlayed(BattleData_Role role, BattleData_Card playCard)
    : TimingVKRBase(ETiming.AfterRoleCardPlayed, role)
{
    public BattleData_Card PlayCard { get; } = playCard;
}

public sealed class TimingWhenRoleRaiseIntention(BattleData_Role role, BattleData_Intention intention)
    : TimingVKRBase(ETiming.WhenRoleRaiseIntention, role, intention);

/// <summary>Comes once for each main step, when the step is over.</summary>
public sealed class TimingAfterAllIntentionRaised(BattleData_Role role, BattleData_Intention intention)
    : TimingVKRBase(ETiming.AfterAllIntentionRaised, role, intention);

/// <summary>The intention's commands were applied.</summary>
public sealed class TimingAfterRoleRaisedIntention(BattleData_Role role, BattleData_Intention intention)
    : TimingVKRBase(ETiming.AfterRoleRaisedIntention, role, intention);

public sealed class TimingAfterBuffAdded(BattleData_Role role, BattleData_Intention? intention, int buffId)
    : TimingVKRBase(ETiming.AfterBuffAdded, role, intention)
{
    public int buffId { get; } = buffId;
}

/// <summary>A limit on the loss of HP held a loss back.</summary>
public sealed class TimingAfterLockSubHp(BattleData_Role role) : TimingVKRBase(ETiming.AfterLockSubHp, role);

public sealed class TimingAfterRoleStun(BattleData_Role role) : TimingVKRBase(ETiming.AfterStunned, role);

public sealed class TimingRoleDrawCard(BattleData_Role role, BattleData_Card card, bool isTem) : TimingVKRBase(ETiming.RoleDrawCard, role)
{
    public BattleData_Card Card { get; } = card;

    public bool isTem { get; } = isTem;
}

public sealed class TimingAfterRoleDied(BattleData_Role role) : TimingVKRBase(ETiming.AfterRoleDied, role);
