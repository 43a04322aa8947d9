namespace Dusmere.Game;

/// <summary>Random deck cards of exactly this element come to the hand.</summary>
public sealed class StrikeCommandDrawRandomDeckToHandByElement(bool isPlayer, bool isTargetSelf, int num, int element)
    : StrikeCommandDeckToHand(isPlayer, isTargetSelf)
{
    protected override bool IsSkippedInPreview => true;

    protected override void MoveCards(BattleDataCenter dataCenter)
    {
        AnnounceMove(dataCenter);
        var cards = Role.cardDecks.FindAll(card => card.Element == element);
        dataCenter.Random.PopSome(cards, num, isUseSeed: true).ForEach(Take);
    }
}
