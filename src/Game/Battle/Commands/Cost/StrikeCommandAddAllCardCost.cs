namespace Dusmere.Game;

public sealed class StrikeCommandAddAllCardCost(bool isPlayer, bool isTargetSelf, int change) : StrikeCommandChangeCosts(isPlayer, isTargetSelf)
{
    protected override void Change(BattleData_Role target) => target.AddAllCardCost(change);
}
