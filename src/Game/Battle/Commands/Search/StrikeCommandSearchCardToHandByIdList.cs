/*
 * Offers cards of the listed ids from the zone that pos names, then moves each chosen one from
 * that zone to the target's hand.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Searches the deck (1) or the grave (2) for listed ids; in another zone nothing moves.</summary>
public sealed class StrikeCommandSearchCardToHandByIdList(
    bool isPlayer, bool isTargetSelf, int needSelectNum, int pos, IReadOnlyList<int> idList)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    /// <summary>
    /// Anything but 1 gets the text for the grave, also a pos such as 3 that moves nothing.
    /// </summary>
    public override KeyedText GetDesc() => new(pos == 1 ? "UISearchCardFromDeck" : "UISearchCardFromGrave", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => OfferedCards.OfIds(Target, pos, idList, except: null);

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        if (pos == 1)
        {
            Target.DeckToHandOrGrave(card);
        }
        else if (pos == 2)
        {
            Target.GraveToHand(card);
        }

        ShowMove(card);
    }
}
