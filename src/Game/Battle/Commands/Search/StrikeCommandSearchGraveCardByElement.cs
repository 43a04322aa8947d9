/*
 * Offers the target's grave cards that IsFitElement accepts for the element, and moves the chosen
 * ones to its hand.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Chosen grave cards of an element come to the hand.</summary>
public sealed class StrikeCommandSearchGraveCardByElement(bool isPlayer, bool isTargetSelf, int needSelectNum, int element)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new("UISearchCardFromGrave", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.cardGraves.FindAll(card => card.IsFitElement(element));

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        // With a full hand the card stays in the grave, and ShowMove is called all the same.
        Target.GraveToHand(card);
        ShowMove(card);
    }
}
