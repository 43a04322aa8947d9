namespace Dusmere.Game;

/// <summary>
/// The target's buff becomes as large as an expression is when the command is applied. Where it already is, nothing follows.
/// </summary>
public sealed class StrikeCommandSetBuffByExpression(bool isPlayer, bool isTargetSelf, int buffId, BattleExpression expression)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        int layers = int.Max(0, (int)BattleDataGetter.GetFloatWithExpression(expression, ActionRole(dataCenter)));
        if (layers - TargetRole(dataCenter).getBuffLayer(buffId) is not 0 and var change)
        {
            Give(dataCenter, buffId, change);
        }
    }
}
