namespace Dusmere.Game;

/// <summary>Random deck cards of a type come to the hand with a new cost.</summary>
public sealed class StrikeCommandDrawRandomDeckToHandByTypeSetCost(
    bool isPlayer, bool isTargetSelf, int num, int cardType, int cost, int round)
    : StrikeCommandDeckToHand(isPlayer, isTargetSelf)
{
    protected override void MoveCards(BattleDataCenter dataCenter)
    {
        AnnounceMove(dataCenter);
        for (int i = 0; i < num && Role.RandomDeckCard(cardType) is { } card; i++)
        {
            Take(card);
            card.SetActionCostWithBack(cost, round);
        }
    }
}
