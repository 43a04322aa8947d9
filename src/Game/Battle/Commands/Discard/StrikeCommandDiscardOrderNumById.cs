/*
 * Collects the hand cards with the wanted id in a new list, draws up to num of them and discards
 * those.
 */
namespace Dusmere.Game;

/// <summary>Discards random hand cards of an id.</summary>
public sealed class StrikeCommandDiscardOrderNumById(bool isPlayer, bool isTargetSelf, int cardId, int num)
    : StrikeCommandDiscardBase(isPlayer, isTargetSelf)
{
    protected override void MoveCards(BattleDataCenter dataCenter) =>
        Discard(dataCenter.Random.PopSome(Role.cardHands.FindAll(card => card.config.id == cardId), num));
}
