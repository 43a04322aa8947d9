/*
 * Re-prices cards for a number of rounds by handing SetActionCostWithBack a new cost and a round
 * count. Two commands filter the hand, let the battle's Random pop up to num of the matches and
 * keep those in cardsChanged; the third takes cards from the deck one by one and prices each after
 * its move.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

// Action costs that random hand cards have for some turns.

/// <summary>Changes cards that cost something; a change may make the cost negative.</summary>
public sealed class StrikeCommandAddCostRandom(bool isPlayer, bool isTargetSelf, int num, int aimCost, int backRound, bool isCostDelta)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> cardsChanged { get; private set; } = [];

    public override void DealData(BattleDataCenter dataCenter)
    {
        // FindAll builds a new list, so popping from it leaves cardHands itself untouched.
        var cards = TargetRole(dataCenter).cardHands.FindAll(card => card.TempActionCost > 0);
        cardsChanged = dataCenter.Random.PopSome(cards, num);
        // With isCostDelta, a temp_ActionCost of 1 and an aimCost of -2 pass -1 on; without it
        // aimCost is the new cost itself.
        cardsChanged.ForEach(card => card.SetActionCostWithBack(aimCost + (isCostDelta ? card.temp_ActionCost : 0), backRound));
    }
}

public sealed class StrikeCommandAddCostRandomByType(bool isPlayer, bool isTargetSelf, int type, int num, int aimCost, int backRound, bool isCostDelta)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> cardsChanged { get; private set; } = [];

    public override void DealData(BattleDataCenter dataCenter)
    {
        var cards = TargetRole(dataCenter).cardHands.FindAll(card => card.Type == type);
        cardsChanged = dataCenter.Random.PopSome(cards, num);
        // As a change, aimCost goes through GetChangedActionCost instead of being added here.
        cardsChanged.ForEach(card => card.SetActionCostWithBack(isCostDelta ? card.GetChangedActionCost(aimCost) : aimCost, backRound));
    }
}

/// <summary>Random deck cards of a type come to the hand with a new cost.</summary>
public sealed class StrikeCommandDrawRandomDeckToHandByTypeSetCost(bool isPlayer, bool isTargetSelf, int num, int cardType, int cost, int round)
    : StrikeCommandDeckToHand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        // A card is drawn anew on each pass, after the previous Take, and the loop ends early once
        // RandomDeckCard returns null.
        for (int i = 0; i < num && TargetRole(dataCenter).RandomDeckCard(cardType) is { } card; i++)
        {
            Take(dataCenter, card);
            card.SetActionCostWithBack(cost, round);
        }
    }
}
