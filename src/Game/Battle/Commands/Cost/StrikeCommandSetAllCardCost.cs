namespace Dusmere.Game;

public sealed class StrikeCommandSetAllCardCost(bool isPlayer, bool isTargetSelf, int cost) : StrikeCommandChangeCosts(isPlayer, isTargetSelf)
{
    protected override void Change(BattleData_Role target) => target.SetAllCardCost(cost);
}
