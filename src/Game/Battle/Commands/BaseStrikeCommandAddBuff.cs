namespace Dusmere.Game;

/// <summary>
/// Base of the commands that give or take buffs. Those that measure something first do so only when they are applied; the
/// change itself is a <see cref="StrikeCommandRoleAddBuff"/> right behind them.
/// </summary>
public abstract class BaseStrikeCommandAddBuff(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    /// <summary>Gives the target layers of a buff, or takes them away.</summary>
    protected void Give(BattleDataCenter dataCenter, int buffId, int layers) =>
        ExcuteAddOtherCmd(new StrikeCommandRoleAddBuff(isPlayer, isTargetSelf, buffId, layers, ActionRole(dataCenter), IntentionBelongTo));
}
