/*
 * Offers the target's whole hand and puts each chosen card at the bottom of the same role's deck.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Chosen hand cards go under the deck.</summary>
public sealed class StrikeCommandSearchCardFromHandToDeck(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new("UISearchCardFromHand", NeedSelectNum);

    /// <summary>
    /// The copy stays complete while the moves below shorten the hand.
    /// </summary>
    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.GetHandCardCopy();

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        Target.HandToDeckBottom(card);
        ShowMove(card);
    }
}
