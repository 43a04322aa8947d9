/*
 * Offers the listed ids from the target's deck or grave, and passes each chosen card to the
 * target's opposite from the zone it was offered from.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Listed ids from the target's deck (1) or grave (2) to its opposite; from another zone nothing moves.</summary>
public sealed class StrikeCommandStealCardToHandByIdList(
    bool isPlayer, bool isTargetSelf, int needSelectNum, int pos, IReadOnlyList<int> idList)
    : StrikeCommandSteal(isPlayer, isTargetSelf, needSelectNum)
{
    protected override bool IsShownOff => false;

    public override KeyedText GetDesc() => new(pos == 1 ? "UIStealCardFromDeck" : "UIStealCardFromGrave", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => OfferedCards.OfIds(Target, pos, idList, except: null);

    /// <summary>
    /// Follows the pos that made the offer; with 3, say, false makes the base skip HandOver.
    /// </summary>
    protected override bool TakeCard(BattleData_Card card) => pos switch
    {
        1 => Thief.OppoDeckToHand(card),
        2 => Thief.OppoGraveToHand(card),
        _ => false,
    };
}
