namespace Dusmere.Game;

/// <summary>Random deck cards of a type come to the hand with a new cost.</summary>
public sealed class StrikeCommandDrawRandomDeckToHandByTypeSetCost(bool isPlayer, bool isTargetSelf, int num, int cardType, int cost, int round)
    : StrikeCommandDeckToHand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        for (int i = 0; i < num && TargetRole(dataCenter).RandomDeckCard(cardType) is { } card; i++)
        {
            Take(dataCenter, card);
            card.SetActionCostWithBack(cost, round);
        }
    }
}
