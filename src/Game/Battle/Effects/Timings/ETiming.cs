namespace Dusmere.Game;

/// <summary>The moments at which a buff's intention may fire, named as in the tables.</summary>
public enum ETiming
{
    NULL,
    WhenCombatStart,
    WhenCombatEnd,
    WhenRoleStartTurn,
    WhenRoleEndTurn,
    AfterRoleEndTurn,
    WhenRoleCardPlaying,
    WhenCardEffectMulti,
    AfterRoleCardPlayed,
    WhenRoleRaiseIntention,
    AfterAllIntentionRaised,
    AfterRoleRaisedIntention,
    AfterBuffAdded,
    AfterLockSubHp,
    AfterStunned,
    RoleDrawCard,
    AfterRoleDied,
}
