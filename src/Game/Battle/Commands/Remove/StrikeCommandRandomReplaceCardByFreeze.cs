namespace Dusmere.Game;

/// <summary>Frozen hand cards are replaced by new ones, in the order in which they lie there.</summary>
public sealed class StrikeCommandRandomReplaceCardByFreeze(bool isPlayer, bool isTargetSelf, int num, int cardId)
    : StrikeCommandReplaceCards(isPlayer, isTargetSelf, num, cardId)
{
    protected override BattleData_Card? NextCard() => Role.cardHands.Find(card => card.IsFrozen);
}
