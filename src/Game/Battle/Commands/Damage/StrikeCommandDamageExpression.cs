namespace Dusmere.Game;

public sealed class StrikeCommandDamageExpression(bool isPlayer, bool isTargetSelf, string para) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public string para { get; } = para;

    public override void DealData(BattleDataCenter dataCenter) => ExcuteAddOtherCmd(new StrikeCommandDamage(
        isPlayer, isTargetSelf, DamageType.Normal, (int)BattleDataGetter.GetFloatWithExpression(para, ActionRole(dataCenter)), default));
}
