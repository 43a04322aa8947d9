/*
 * Filters the hand by type and then through FindLoose before drawing, so chance picks only among
 * cards that can be knocked out now.
 */
namespace Dusmere.Game;

/// <summary>Discards random hand cards of a type.</summary>
public sealed class StrikeCommandRandomDiscardByType(bool isPlayer, bool isTargetSelf, int cardType, int num)
    : StrikeCommandDiscardBase(isPlayer, isTargetSelf)
{
    protected override void MoveCards(BattleDataCenter dataCenter) =>
        Discard(dataCenter.Random.PopSome(FindLoose(Role.cardHands.FindAll(card => card.Type == cardType)), num));
}
