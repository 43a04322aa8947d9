namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Random grave cards of exactly this element come to the hand, as far as it has room.</summary>
public sealed class StrikeCommandDrawRandomGraveToHandByElement(bool isPlayer, bool isTargetSelf, int num, int element)
    : StrikeCommandCardMove(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> cardsFromGraveToHand { get; } = [];

    protected override bool IsSkippedInPreview => true;

    protected override void MoveCards(BattleDataCenter dataCenter)
    {
        AnnounceMove(dataCenter);
        var cards = Role.cardGraves.FindAll(card => card.Element == element && card != CardBelongTo);
        cardsFromGraveToHand.AddRange(dataCenter.Random.PopSome(cards, num, isUseSeed: true)
            .FindAll(card => Role.GraveToHand(card) is not null));
    }
}
