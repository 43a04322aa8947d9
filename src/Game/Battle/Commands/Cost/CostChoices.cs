namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;

/// <summary>A choice of cards that then cost something else.</summary>
public abstract class StrikeCommandCostChoice(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public List<BattleData_Card> cardListToRefreshCost { get; } = [];

    protected override void OnSelectCardFinish() =>
        dataCenter.Events.Raise(new StrikeCommandRefreshCostInternal(isPlayer: true, isTargetSelf: true, cardListToRefreshCost));
}

/// <summary>Cards of a zone (0 hand, 1 deck, else grave) get a new cost for some turns; those not in the hand come there. Always asks the player.</summary>
public sealed class StrikeCommandChangeCostBySelect(
    bool isPlayer, bool isTargetSelf, int needSelectNum, int pos, int aimCost, int backRound, bool isCostDelta, IReadOnlyList<int> idList)
    : StrikeCommandCostChoice(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new("UIChangeCostBySelect", NeedSelectNum);

    public override bool IsWaitPlayerSelectOpera() => true;

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => OfferedCards.OfIds(Target, pos, idList, CardBelongTo);

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        card.SetActionCostWithBack(isCostDelta ? card.GetChangedActionCost(aimCost) : aimCost, backRound);
        if (pos == 1)
        {
            Target.DeckToHandOrGrave(card);
        }
        else if (pos != 0)
        {
            Target.GraveToHand(card);
        }

        cardListToRefreshCost.Add(card);
        ShowMove(card);
    }
}

public sealed class StrikeCommandSearchDeckCardByElementSetCost(bool isPlayer, bool isTargetSelf, int needSelectNum, int element, int cost, int round)
    : StrikeCommandCostChoice(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new("UISearchCardFromDeck", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.cardDecks.FindAll(card => card.IsFitElement(element));

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        card.SetActionCostWithBack(cost, round);
        Target.DeckToHandOrGrave(card);
        cardListToRefreshCost.Add(card);
        ShowMove(card);
    }
}

/// <summary>Copies a chosen hand card; the copies have a cost of their own.</summary>
public sealed class StrikeCommandCopyHandElementCardSetCost(bool isPlayer, bool isTargetSelf, int copyNum, int element, int cost, int needSelectNum)
    : StrikeCommandCostChoice(isPlayer, isTargetSelf, needSelectNum)
{
    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.cardHands.FindAll(card => card.IsFitElement(element));

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        for (int i = 0; i < copyNum; i++)
        {
            var copy = BattleData_Card.CreateCard(card);
            copy.TempActionCost = cost;
            cardListToRefreshCost.Add(copy);
            AddNewCard(copy);
        }

        ShowMove(card);
    }
}

internal static class OfferedCards
{
    /// <summary>Cards of a zone (0 hand, 1 deck, else grave) whose ids are listed, without one; all of the zone when none is listed.</summary>
    public static List<BattleData_Card> OfIds(BattleData_Role role, int pos, IReadOnlyList<int> ids, BattleData_Card? except)
    {
        var zone = role.GetCardsCopyByPos(pos is 0 or 1 ? pos : 2);
        return ids.Count == 0 ? zone : zone.FindAll(card => card != except && ids.Contains(card.config.id));
    }
}
