/*
 * Commands that make new cards and put them into a deck, hand or grave. Most go through Create,
 * which sets Role, builds the cards from an id and passes each to a callback that places it and
 * records it in a list. Two work differently: one queues a child command per id, and one copies
 * existing cards between zones. The lists are only ever added to, so they gather the cards of each
 * run of DealData on the same command.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;

/// <summary>Makes new cards; the view shows them from the lists.</summary>
public abstract class StrikeCommandCreateCards(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    /// <summary>
    /// Null until Create has run, so it stays null when DealData returns early or finds no id to
    /// create from.
    /// </summary>
    public BattleData_Role? Role { get; private set; }

    protected void Create(BattleDataCenter dataCenter, int cardId, int number, Action<BattleData_Role, BattleData_Card> add)
    {
        Role = TargetRole(dataCenter);
        // Ends at the first id that yields no card, as the same id is used each time round. A
        // number of 0 makes none but still sets Role.
        for (int i = 0; i < number && BattleData_Card.CreateCard(cardId, Role) is { } card; i++)
        {
            add(Role, card);
        }
    }
}

/// <summary>Anywhere into the deck, but not on top.</summary>
public sealed class StrikeCommandCreateCardsToDeckById(bool isPlayer, bool isTargetSelf, int cardId, int cardNum) : StrikeCommandCreateCards(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> MoveList { get; } = [];

    /// <summary>The place in the deck that each card took.</summary>
    public List<int> MoveListOrder { get; } = [];

    public override void DealData(BattleDataCenter dataCenter) => Create(dataCenter, cardId, cardNum, (role, card) =>
    {
        // Both lists grow together, so MoveListOrder[i] belongs to MoveList[i]. A place is the one
        // taken at that moment; later insertions may shift it.
        MoveList.Add(card);
        MoveListOrder.Add(role.AddDeckCard(card, isRandomPos: true));
        // A simulated run changes the lists and the deck but raises no event.
        if (!dataCenter.IsSimulating)
        {
            dataCenter.Events.Raise(new BattleEventAddCardTranslateCmd());
        }
    });
}

public sealed class StrikeCommandCreateCardsToDeckTopById(bool isPlayer, bool isTargetSelf, int cardId, int cardNum) : StrikeCommandCreateCards(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> MoveList { get; } = [];

    public override void DealData(BattleDataCenter dataCenter) => Create(dataCenter, cardId, cardNum, (role, card) =>
    {
        // Each card goes on top of the one before, so the last of MoveList ends uppermost.
        role.AddDeckCard(card, isRandomPos: false);
        MoveList.Add(card);
    });
}

/// <summary>Each card is any of that type in the whole table.</summary>
public sealed class StrikeCommandCreateCardsToDeckTopByType(bool isPlayer, bool isTargetSelf, int cardType, int cardNum) : StrikeCommandCreateCards(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> MoveList { get; } = [];

    public override void DealData(BattleDataCenter dataCenter)
    {
        var ids = dataCenter.Tables.CardIdsOfType(cardType);
        // The count check keeps Pick from being called on an empty list when no card has this
        // type.
        for (int i = 0; i < cardNum && ids.Count > 0; i++)
        {
            // A new id is picked for each card, so ids can repeat. A pick that yields no card uses
            // up its turn, but the loop goes on.
            Create(dataCenter, dataCenter.Random.Pick(ids), 1, (role, card) =>
            {
                role.AddDeckCard(card, isRandomPos: false);
                MoveList.Add(card);
            });
        }
    }
}

public sealed class StrikeCommandCreateCardsToGraveById(bool isPlayer, bool isTargetSelf, int cardId, int cardNum) : StrikeCommandCreateCards(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> MoveList { get; } = [];

    /// <summary>
    /// Records what AddGraveCard returns rather than the card passed in.
    /// </summary>
    public override void DealData(BattleDataCenter dataCenter) =>
        Create(dataCenter, cardId, cardNum, (role, card) => MoveList.Add(role.AddGraveCard(card)));
}

/// <summary>Into the hand, or into the grave when it is full.</summary>
public sealed class StrikeCommandCreateCardsToHandById(bool isPlayer, bool isTargetSelf, int cardId, int cardNum) : StrikeCommandCreateCards(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> cardsToMoveToHand { get; } = [];

    public List<BattleData_Card> cardsToMoveToGrave { get; } = [];

    /// <summary>
    /// SafeAddHandCard reports where the card really went, and that decides the list.
    /// </summary>
    public override void DealData(BattleDataCenter dataCenter) => Create(dataCenter, cardId, cardNum, (role, card) =>
        (role.SafeAddHandCard(card) == ECardZone.Hand ? cardsToMoveToHand : cardsToMoveToGrave).Add(card));
}

/// <summary>So many of each listed id, in the order of the list.</summary>
public sealed class StrikeCommandCreateCardsToHandByIdAndNum(bool isPlayer, bool isTargetSelf, IReadOnlyList<int> cardIds, int cardNum)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        foreach (int cardId in cardIds)
        {
            // One child command per id: the ids 5 and 8 with cardNum 2 give two commands that each
            // ask for two cards.
            ExcuteAddOtherCmd(new StrikeCommandCreateCardsToHandById(isPlayer, isTargetSelf, cardId, cardNum));
        }
    }
}

/// <summary>Cards of one of the listed ids, in the form that the job's talents give it; with the mark 1 they leave the battle once played.</summary>
public sealed class StrikeCommandCreateRandCardToHand(bool isPlayer, bool isTargetSelf, IReadOnlyList<int> cardIds, int isExit, int num)
    : StrikeCommandCreateCards(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> sendToHand { get; } = [];

    public List<BattleData_Card> sendToGrave { get; } = [];

    public override void DealData(BattleDataCenter dataCenter)
    {
        // Picked once, before the loop, so all num cards share one id. The job data may turn the
        // picked id into another.
        int cardId = CardManager.ExecuteAdvancedCard(dataCenter.Random.Pick(cardIds, isUseSeed: true), PlayerData.Instance.JobData);
        Create(dataCenter, cardId, num, (role, card) =>
        {
            // Set before the card is placed and announced, so whatever reacts to either already
            // sees the mark.
            card.temp_isExile = isExit;
            (role.SafeAddHandCard(card) == ECardZone.Hand ? sendToHand : sendToGrave).Add(card);
            // Raised after placing, once per card; isTem is true only for the mark 1.
            dataCenter.Timings.RaiseTiming(new TimingRoleDrawCard(card.Role, card, isTem: isExit == 1));
        });
    }
}

/// <summary>New cards like the one being played, as the table has it.</summary>
public sealed class StrikeCommandCopyCardPlaying(bool isPlayer, bool isTargetSelf, int num) : StrikeCommandCreateCards(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> cardsToMoveToHand { get; } = [];

    public List<BattleData_Card> cardsToMoveToGrave { get; } = [];

    public override void DealData(BattleDataCenter dataCenter)
    {
        // Leaves before Create when simulating or when no card is being played.
        if (dataCenter.IsSimulating || dataCenter.BattleInfo.currentPlayingCard is not { } playing)
        {
            return;
        }

        // Built from the id alone, so changes made to the played card itself are not carried over.
        Create(dataCenter, playing.config.id, num, (role, card) =>
        {
            // Announced in the Create zone first; the second event needs the zone that
            // SafeAddHandCard returns, so it has to follow the placing.
            dataCenter.Events.Raise(new BattleEventCreateCard(card, role.isPlayer, ECardZone.Create));
            var zone = role.SafeAddHandCard(card);
            (zone == ECardZone.Hand ? cardsToMoveToHand : cardsToMoveToGrave).Add(card);
            dataCenter.Events.Raise(new BattleEventSelectAnimEnqueue(card, role.isPlayer, zone));
        });
    }
}

/// <summary>Copies random cards of one zone into another. Zones: 0 hand, 1 deck, 2 grave.</summary>
public sealed class StrikeCommandRandomCopyCardFromTo(bool isPlayer, bool isTargetSelf, int fromPos, int num, int toPos) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int FromPos { get; } = fromPos;

    public List<BattleData_Card> cardCopiedToHandList { get; } = [];

    public List<BattleData_Card> cardCopiedToGraveList { get; } = [];

    public List<BattleData_Card> cardCopiedToDeckList { get; } = [];

    public override void DealData(BattleDataCenter dataCenter)
    {
        if (dataCenter.IsSimulating)
        {
            return;
        }

        var target = TargetRole(dataCenter);
        // The card this command belongs to is left out, so it can't be copied by its own effect.
        var cards = target.GetCardsCopyByPos(FromPos).Where(card => card != CardBelongTo).ToList();
        foreach (var source in dataCenter.Random.PopSome(cards, num, isUseSeed: true))
        {
            var copy = BattleData_Card.CreateCard(source);
            // The clamp keeps the cast within the three zones: a FromPos of 5 is announced as 2,
            // and -1 as 0.
            dataCenter.Events.Raise(new BattleEventCreateCard(copy, target.isPlayer, (ECardZone)int.Clamp(FromPos, 0, 2)));
            // Sorted by the zone the copy ended in, which may not be toPos. Anything but hand or
            // deck counts as grave.
            var list = target.SafeAddCard(copy, toPos) switch
            {
                ECardZone.Hand => cardCopiedToHandList,
                ECardZone.Deck => cardCopiedToDeckList,
                _ => cardCopiedToGraveList,
            };
            list.Add(copy);
        }
    }
}
