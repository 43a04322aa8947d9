namespace Dusmere.Game;

/// <summary>Cards of a type cost more or less, in whatever they are paid with.</summary>
public sealed class StrikeCommandAddAllCardActionCostByType(bool isPlayer, bool isTargetSelf, int cardType, int change)
    : StrikeCommandChangeCosts(isPlayer, isTargetSelf)
{
    protected override void Change(BattleData_Role target) => target.AddAllCardCostByType(cardType, change);

    protected override bool IsMeant(BattleData_Card card) => card.Type == cardType;
}
