namespace Dusmere.Game;

/// <summary>All cards cost the same from now on.</summary>
public sealed class StrikeCommandSetAllCardCost(bool isPlayer, bool isTargetSelf, int cost)
    : StrikeCommandChangeCosts(isPlayer, isTargetSelf)
{
    protected override void Change(BattleData_Role target) => target.SetAllCardCost(cost);
}
