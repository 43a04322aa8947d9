/*
 * Offers a copy of the target's deck for choice and moves each chosen card from there to the
 * grave, then shows the move; unlike a discard from the hand, it raises no discard event.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Chosen cards of the target's deck go to its grave.</summary>
public sealed class StrikeCommandDiscardFromDeck(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new(IsTargetPlayer ? "UIDiscardFromDeckSelf" : "UIDiscardFromDeckEnemy", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.GetDeckCardCopy();

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        Target.DeckToGrave(card);
        ShowMove(card);
    }
}
