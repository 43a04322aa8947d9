/*
 * Narrows the choice to the frozen cards of the hand, in a new list, while the base class moves
 * the chosen ones to the grave.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Only frozen cards can be chosen.</summary>
public sealed class StrikeCommandDiscardCardByFreeze(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandDiscardHandCards(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new("UIDiscardFrozenCard", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.cardHands.FindAll(card => card.IsFrozen);
}
