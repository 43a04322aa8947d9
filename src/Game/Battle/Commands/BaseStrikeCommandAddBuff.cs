namespace Dusmere.Game;

/// <summary>
/// Base of the commands that give or take buffs. Those that measure something first do so only when they are applied; the
/// change itself is a <see cref="StrikeCommandRoleAddBuff"/> right behind them.
/// </summary>
public abstract class BaseStrikeCommandAddBuff(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    /// <summary>Gives the target layers of a buff, or takes them away.</summary>
    protected void Give(BattleDataCenter dataCenter, int buffId, int layers) => Give(dataCenter, buffId, layers, IntentionBelongTo);

    /// <summary>The same; a buff that is new counts as made by <paramref name="source"/>.</summary>
    protected void Give(BattleDataCenter dataCenter, int buffId, int layers, BattleData_Intention? source) =>
        ExcuteAddOtherCmd(new StrikeCommandRoleAddBuff(isPlayer, isTargetSelf, buffId, layers, ActionRole(dataCenter), source));
}
