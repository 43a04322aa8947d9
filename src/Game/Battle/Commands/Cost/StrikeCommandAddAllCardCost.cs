namespace Dusmere.Game;

/// <summary>All cards cost more or less, from 0 to 99.</summary>
public sealed class StrikeCommandAddAllCardCost(bool isPlayer, bool isTargetSelf, int change)
    : StrikeCommandChangeCosts(isPlayer, isTargetSelf)
{
    protected override void Change(BattleData_Role target) => target.AddAllCardCost(change);
}
