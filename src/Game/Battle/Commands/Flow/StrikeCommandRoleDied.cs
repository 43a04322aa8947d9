namespace Dusmere.Game;

/// <summary>A role's HP ran out.</summary>
public sealed class StrikeCommandRoleDied(BattleData_Role role) : BaseBattleStrikeCommand(role.isPlayer, true)
{
    public BattleData_Role role { get; } = role;
}
