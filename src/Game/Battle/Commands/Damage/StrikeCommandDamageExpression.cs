namespace Dusmere.Game;

/// <summary>
/// As much damage as an expression gives. It is worked out only now, so nothing changes the hit, and it is never critical.
/// </summary>
public sealed class StrikeCommandDamageExpression(bool isPlayer, bool isTargetSelf, BattleExpression expression)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public string para => expression.Text;

    public override void DealData(BattleDataCenter dataCenter) => ExcuteAddOtherCmd(new StrikeCommandDamage(
        isPlayer,
        isTargetSelf,
        DamageType.Normal,
        (int)BattleDataGetter.GetFloatWithExpression(expression, ActionRole(dataCenter)),
        default));
}
