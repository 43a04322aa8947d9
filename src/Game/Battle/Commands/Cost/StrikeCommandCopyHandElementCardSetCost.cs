/*
 * Offers the target's hand cards that fit the element and makes copyNum copies of each chosen one.
 * The copies, not the chosen card, are priced and queued for the cost refresh that the base class
 * raises at the end.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Copies a chosen hand card; the copies have a cost of their own.</summary>
public sealed class StrikeCommandCopyHandElementCardSetCost(
    bool isPlayer, bool isTargetSelf, int copyNum, int element, int cost, int needSelectNum)
    : StrikeCommandCostChoice(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new("UICopyCard", copyNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.cardHands.FindAll(card => card.IsFitElement(element));

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        for (int i = 0; i < copyNum; i++)
        {
            var copy = BattleData_Card.CreateCard(card);
            // The cost is set before AddNewCard, so the copy is already priced when it is added.
            copy.TempActionCost = cost;
            cardListToRefreshCost.Add(copy);
            AddNewCard(copy);
        }

        ShowMove(card);
    }
}
