/*
 * Offers the target's deck cards that pass IsFitElement and puts copyNum copies of each chosen one
 * on top of the deck.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Copies a chosen deck card of an element onto the top of the deck.</summary>
public sealed class StrikeCommandCopyDeckElementCard(bool isPlayer, bool isTargetSelf, int copyNum, int element, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new("UICopyDeckCard", copyNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.cardDecks.FindAll(card => card.IsFitElement(element));

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        for (int i = 0; i < copyNum; i++)
        {
            // A new copy each time round, so the deck never holds one instance twice. The chosen
            // card itself stays where it is.
            var copy = BattleData_Card.CreateCard(card);
            ShowNewCard(copy);
            Target.AddDeckCard(copy, isRandomPos: false);
            ShowMove(copy);
        }

        ShowMove(card);
    }
}
