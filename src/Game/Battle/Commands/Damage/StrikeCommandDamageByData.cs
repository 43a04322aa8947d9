namespace Dusmere.Game;

/// <summary>As much damage as a value of the battle. It is read only now, so nothing changes the hit, and it is never critical.</summary>
public sealed class StrikeCommandDamageByData(bool isPlayer, bool isTargetSelf, BattleExpression path)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public string para => path.Text;

    public override void DealData(BattleDataCenter dataCenter) => ExcuteAddOtherCmd(new StrikeCommandDamage(
        isPlayer, isTargetSelf, DamageType.Normal, BattleDataGetter.GetIntWithPropirtiesList(path, ActionRole(dataCenter)), default));
}
