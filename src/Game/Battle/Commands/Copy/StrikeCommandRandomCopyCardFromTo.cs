/*
 * Picks up to num random cards from the zone FromPos, copies each into ToPos and files the copy by
 * the zone it reached.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;

/// <summary>Copies random cards of one zone into another. Zones: 0 hand, 1 deck, 2 grave.</summary>
public sealed class StrikeCommandRandomCopyCardFromTo(bool isPlayer, bool isTargetSelf, int fromPos, int num, int toPos)
    : StrikeCommandCardMove(isPlayer, isTargetSelf)
{
    public int FromPos { get; } = fromPos;

    public int ToPos { get; } = toPos;

    public List<BattleData_Card> cardCopiedToHandList { get; } = [];

    public List<BattleData_Card> cardCopiedToGraveList { get; } = [];

    public List<BattleData_Card> cardCopiedToDeckList { get; } = [];

    protected override bool IsSkippedInPreview => true;

    protected override void MoveCards(BattleDataCenter dataCenter)
    {
        // The card this command belongs to is left out, so its own effect can't copy it.
        var cards = Role.GetCardsCopyByPos(FromPos).Where(card => card != CardBelongTo).ToList();
        foreach (var source in dataCenter.Random.PopSome(cards, num, isUseSeed: true))
        {
            var copy = BattleData_Card.CreateCard(source);
            // FromPos is clamped for the cast only: 5 is announced as 2.
            dataCenter.Events.Raise(new BattleEventCreateCard(copy, Role.isPlayer, (ECardZone)int.Clamp(FromPos, 0, 2)));
            // The returned zone decides the list, as a copy may not end in ToPos; anything but
            // hand or deck counts as grave.
            var list = Role.SafeAddCard(copy, ToPos) switch
            {
                ECardZone.Hand => cardCopiedToHandList,
                ECardZone.Deck => cardCopiedToDeckList,
                _ => cardCopiedToGraveList,
            };
            list.Add(copy);
        }
    }
}
