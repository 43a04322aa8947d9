/*
 * Offers the target's deck cards whose Type equals cardType, and moves each chosen one to the
 * hand.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Chosen deck cards of a type come to the hand. Always asks the player.</summary>
public sealed class StrikeCommandSearchCardFromDeckByCardType(bool isPlayer, bool isTargetSelf, int needSelectNum, int cardType)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new("UISearchCardFromDeckByCardType", NeedSelectNum);

    public override bool IsWaitPlayerSelectOpera() => true;

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.cardDecks.FindAll(card => card.Type == cardType);

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        // A full hand sends the card to the grave instead, so a chosen card leaves the deck either
        // way.
        Target.DeckToHandOrGrave(card);
        ShowMove(card);
    }
}
