namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;

// Cards that come: drawn, fetched, shuffled back or newly made.
public sealed partial class BattleViewManager_Cards
{
    /// <summary>Copies that a draw makes of its cards: they come out of the deck like the others.</summary>
    private readonly HashSet<BattleData_Card> madeInDeck = [];
    private int playerDraws;

    /// <summary>Cards are on their way to the player's hand. Until he has seen them he plays none.</summary>
    public bool IsPlayerDrawingAnim => playerDraws > 0;

    private void ListenToDraws()
    {
        listening.Add<StrikeCommandDrawCardInternal>(e => ExcuteDrawCardInternal(e, [.. e.CardFromDeckArray, .. e.CardFromGraveArray], []));
        listening.Add<StrikeCommandDrawCardToGraveInternal>(e => ExcuteDrawCardInternal(e, [], e.CardFromDeckArray));
        listening.Add<StrikeCommandDrawCardNoCardInternal>(e => EnqueueNotice(e, e.Key));
        listening.Add<StrikeCommandDrawInherentCard>(e => ExcuteDrawCardInternal(e, e.Sendto, []));

        listening.Add<StrikeCommandMoveCardFromDeckToHand>(ExcuteMoveCardFromDeckToHand);
        listening.Add<StrikeCommandMoveCardsFromDeckToHandByType>(ExcuteMoveCardFromDeckToHand);
        listening.Add<StrikeCommandMoveRandomCardToHandFromDeck>(ExcuteMoveCardFromDeckToHand);
        listening.Add<StrikeCommandDrawRandomDeckToHandByTypeSetCost>(ExcuteMoveCardFromDeckToHand);
        listening.Add<StrikeCommandDrawRandomDeckToHandByElement>(ExcuteMoveCardFromDeckToHand);
        listening.Add<StrikeCommandDrawElementCardAndAddBuff>(ExcuteMoveCardFromDeckToHand);

        listening.Add<StrikeCommandMoveRandomCarsFromGraveToHand>(e => ExcuteDrawCardInternal(e, e.Sendto, []));
        listening.Add<StrikeCommandMoveRandomCardsFromGraveToHandByType>(e => ExcuteDrawCardInternal(e, e.Sendto, []));
        listening.Add<StrikeCommandDrawRandomGraveToHandByElement>(e => ExcuteDrawCardInternal(e, e.cardsFromGraveToHand, []));

        listening.Add<StrikeCommandGraveCardsToDeckInternal>(e => ReturnToDeck(e, e.cards));
        listening.Add<StrikeCommandMoveRandomCardsFromGraveToDeckBottom>(e => ReturnToDeck(e, e.Sendto));
        listening.Add<StrikeCommandShuffleCardsFromGrave>(e => ReturnToDeck(e, e.MoveList));

        listening.Add<BattleEventCreateCard>(OnCreateCard);
        listening.Add<StrikeCommandCreateRandCardToHand>(e => CreateCardsInAnimQueue(e, e.sendToHand, [], e.sendToGrave, isForHand: true));
        listening.Add<StrikeCommandCreateCardsToHandById>(e =>
            CreateCardsInAnimQueue(e, e.cardsToMoveToHand, [], e.cardsToMoveToGrave, isForHand: true));
        listening.Add<StrikeCommandCopyCardPlaying>(e =>
            CreateCardsInAnimQueue(e, e.cardsToMoveToHand, [], e.cardsToMoveToGrave, isForHand: true));
        listening.Add<StrikeCommandCreateCardsToDeckById>(e => CreateCardsInAnimQueue(e, [], e.MoveList, []));
        listening.Add<StrikeCommandCreateCardsToDeckTopById>(e => CreateCardsInAnimQueue(e, [], e.MoveList, []));
        listening.Add<StrikeCommandCreateCardsToDeckTopByType>(e => CreateCardsInAnimQueue(e, [], e.MoveList, []));
        listening.Add<StrikeCommandCreateCardsToGraveById>(e => CreateCardsInAnimQueue(e, [], [], e.MoveList));
        listening.Add<StrikeCommandRandomCopyCardFromTo>(e =>
            CreateCardsInAnimQueue(e, e.cardCopiedToHandList, e.cardCopiedToDeckList, e.cardCopiedToGraveList, isForHand: e.ToPos == 0));

        listening.Add<StrikeCommandFlashCardById>(ExecuteFlashCard);
    }

    // The whole pile makes one sound. The monster's piles lie out of sight, and are not heard either.
    private void ReturnToDeck(BaseBattleStrikeCommand command, IReadOnlyList<BattleData_Card> cards)
    {
        var side = GetTargetRole(command);
        if (side.IsPlayer && cards.Count > 0)
        {
            EnqueueSound("paiduidakai");
        }

        MoveCardsFromToInAnimQueue(cards, side._Deck);
    }

    private void ExcuteMoveCardFromDeckToHand(StrikeCommandDeckToHand e) =>
        ExcuteDrawCardInternal(e, e.cardsFromDeckToHand, e.cardsFromDeckToGrave);

    // This comes when the card is made, long before it is seen; its object is made by the step that first moves it.
    private void OnCreateCard(BattleEventCreateCard e)
    {
        if (e.Zone == ECardZone.Deck)
        {
            madeInDeck.Add(e.Card);
        }
    }

    /// <summary>Cards come to the hand; those that it has no room for go to the grave.</summary>
    private void ExcuteDrawCardInternal(
        BaseBattleStrikeCommand command, IReadOnlyList<BattleData_Card> toHand, IReadOnlyList<BattleData_Card> toGrave)
    {
        var side = GetTargetRole(command);
        foreach (var card in (BattleData_Card[])[.. toHand, .. toGrave])
        {
            if (madeInDeck.Remove(card) && Table.Creator.GetCard(card) is null)
            {
                side._Deck.Put(Table.Creator.ViewOf(card));
            }
        }

        if (side.IsPlayer && toHand.Count > 0)
        {
            EnqueueAnim(() => toHand.Max(SecondsUntilDrawn));
        }

        MoveCardsFromToInAnimQueue(toHand, side._Hand, side.IsPlayer ? ShuffleSound : null);
        if (side.IsPlayer)
        {
            playerDraws++;
            EnqueueAnim(() =>
            {
                playerDraws--;
                return 0;
            });
        }

        if (toGrave.Count > 0)
        {
            EnqueueNotice(command, "CardExceedLimit");
            MoveCardsFromToInAnimQueue(toGrave, side._Grave, ShuffleSound);
        }
    }

    /// <summary>A card that is itself on its way back to the deck is drawn when it is nearly there.</summary>
    private float SecondsUntilDrawn(BattleData_Card card) =>
        Table.Creator.GetCard(card) is { Location: CardLocation.Deck } view ? view.CardTransform.SecondsLeft / 2 : 0;

    /// <summary>
    /// New cards are held up, so that the player knows them before they vanish into a pile;
    /// what was meant for a full hand goes to the grave.
    /// </summary>
    private void CreateCardsInAnimQueue(
        BaseBattleStrikeCommand command,
        List<BattleData_Card> toHand, List<BattleData_Card> toDeck, List<BattleData_Card> toGrave, bool isForHand = false)
    {
        var side = GetTargetRole(command);
        if (toHand.Count + toDeck.Count + toGrave.Count > 0)
        {
            EnqueueSound("DrawCard");
        }

        if (side.IsPlayer && command.isPlayer && toDeck.Count + toGrave.Count == 0)
        {
            // What he made for his own hand he can read there.
            MoveCardsFromToInAnimQueue(toHand, side._Create);
        }
        else
        {
            EnqueueHoldUp([.. toHand, .. toDeck, .. toGrave], side);
        }

        MoveCardsFromToInAnimQueue(toHand, side._Hand);
        MoveCardsFromToInAnimQueue(toDeck, side._Deck);
        if (isForHand && toGrave.Count > 0)
        {
            EnqueueNotice(command, "CardExceedLimit");
        }

        MoveCardsFromToInAnimQueue(toGrave, side._Grave);
    }

    private void EnqueueNotice(BaseBattleStrikeCommand command, string key)
    {
        if (command.IsTargetPlayer)
        {
            EnqueueAnim(() =>
            {
                GamePlayerManager.Notify(key);
                return 0.2f / Table.BattleSpeed;
            });
        }
    }

    private void ExecuteFlashCard(StrikeCommandFlashCardById e)
    {
        foreach (var card in e.Sendto)
        {
            if (Table.Creator.GetCard(card) is { IsInPlayerHand: true } view)
            {
                view.CardView.FlashCard();
            }
        }
    }
}
