/*
 * Offers those cards of the target's hand for which IsFitElement accepts the element, and exiles
 * each one chosen.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Chosen hand cards of an element leave the battle.</summary>
public sealed class StrikeCommandRemoveHandCardByElement(bool isPlayer, bool isTargetSelf, int needSelectNum, int element)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new(IsTargetPlayer ? "UIRemoveCardSelf" : "UIRemoveCardEnemy", NeedSelectNum);

    /// <summary>
    /// FindAll builds a new list, so exiling a card doesn't shorten the offer; no match gives an
    /// empty one.
    /// </summary>
    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.cardHands.FindAll(card => card.IsFitElement(element));

    protected override void DealDataSelectedCard(BattleData_Card card, int index) => Exile(card);
}
