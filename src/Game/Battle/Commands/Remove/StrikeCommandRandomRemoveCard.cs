/*
 * Draws up to cardNum cards from the whole hand, since the filter passed to RemoveAny accepts each
 * card.
 */
namespace Dusmere.Game;

/// <summary>Random hand cards leave the battle.</summary>
public sealed class StrikeCommandRandomRemoveCard(bool isPlayer, bool isTargetSelf, int cardNum)
    : StrikeCommandRemoveBase(isPlayer, isTargetSelf)
{
    protected override void MoveCards(BattleDataCenter dataCenter) => RemoveAny(dataCenter, cardNum, _ => true);
}
