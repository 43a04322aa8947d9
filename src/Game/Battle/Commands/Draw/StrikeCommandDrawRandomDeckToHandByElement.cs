namespace Dusmere.Game;

public sealed class StrikeCommandDrawRandomDeckToHandByElement(bool isPlayer, bool isTargetSelf, int num, int element) : StrikeCommandDeckToHand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        var cards = TargetRole(dataCenter).cardDecks.FindAll(card => card.Element == element);
        dataCenter.Random.PopSome(cards, num, isUseSeed: true).ForEach(card => Take(dataCenter, card));
    }
}
