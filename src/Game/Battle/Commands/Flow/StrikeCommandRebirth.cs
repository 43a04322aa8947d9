namespace Dusmere.Game;

/// <summary>A dead role has HP again.</summary>
public sealed class StrikeCommandRebirth(BattleData_Role role) : BaseBattleStrikeCommand(role.isPlayer, true)
{
    public BattleData_Role role { get; } = role;

    /// <summary>The other side was dead by then, too.</summary>
    public bool IsPerishTogether { get; } = role.oppositeRole.IsDead;
}
