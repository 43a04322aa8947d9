namespace Dusmere.Game;

/// <summary>The costs are again those of the table.</summary>
public sealed class StrikeCommandRecoverAllCardCost(bool isPlayer, bool isTargetSelf) : StrikeCommandChangeCosts(isPlayer, isTargetSelf)
{
    protected override void Change(BattleData_Role target) => target.RecoverAllcardCost();
}
