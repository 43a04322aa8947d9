namespace Dusmere.Game;

/// <summary>All cards of a type cost the same from now on.</summary>
public sealed class StrikeCommandSetCardCostByCardType(bool isPlayer, bool isTargetSelf, int cardType, int cost)
    : StrikeCommandChangeCosts(isPlayer, isTargetSelf)
{
    protected override void Change(BattleData_Role target) => target.SetAllCardCostByType(cardType, cost);

    protected override bool IsMeant(BattleData_Card card) => card.Type == cardType;
}
