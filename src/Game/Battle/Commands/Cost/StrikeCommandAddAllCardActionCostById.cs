namespace Dusmere.Game;

/// <summary>Cards of an id cost more or less, in whatever they are paid with.</summary>
public sealed class StrikeCommandAddAllCardActionCostById(bool isPlayer, bool isTargetSelf, int cardId, int change)
    : StrikeCommandChangeCosts(isPlayer, isTargetSelf)
{
    protected override void Change(BattleData_Role target) => target.AddAllCardCostById(cardId, change);

    protected override bool IsMeant(BattleData_Card card) => card.config.id == cardId;
}
