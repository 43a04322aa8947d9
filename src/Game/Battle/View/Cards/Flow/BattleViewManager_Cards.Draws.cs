namespace Dusmere.Game;

using System.Collections.Generic;

// Cards that come: drawn, fetched, shuffled back or newly made.
public sealed partial class BattleViewManager_Cards
{
    /// <summary>Copies that a draw makes of its cards: they come out of the deck like the others.</summary>
    private readonly HashSet<BattleData_Card> madeInDeck = [];

    private void ListenToDraws()
    {
        listening.Add<StrikeCommandDrawCardInternal>(e => Draw(e, [.. e.CardFromDeckArray, .. e.CardFromGraveArray], []));
        listening.Add<StrikeCommandDrawCardToGraveInternal>(e => Draw(e, [], e.CardFromDeckArray));
        listening.Add<StrikeCommandDrawCardNoCardInternal>(e => EnqueueNotice(e, e.Key));
        listening.Add<StrikeCommandDrawInherentCard>(e => Draw(e, e.Sendto, []));

        listening.Add<StrikeCommandMoveCardFromDeckToHand>(OnDeckToHand);
        listening.Add<StrikeCommandMoveCardsFromDeckToHandByType>(OnDeckToHand);
        listening.Add<StrikeCommandMoveRandomCardToHandFromDeck>(OnDeckToHand);
        listening.Add<StrikeCommandDrawRandomDeckToHandByTypeSetCost>(OnDeckToHand);
        listening.Add<StrikeCommandDrawRandomDeckToHandByElement>(OnDeckToHand);
        listening.Add<StrikeCommandDrawElementCardAndAddBuff>(OnDeckToHand);

        listening.Add<StrikeCommandMoveRandomCarsFromGraveToHand>(e => Draw(e, e.Sendto, []));
        listening.Add<StrikeCommandMoveRandomCardsFromGraveToHandByType>(e => Draw(e, e.Sendto, []));
        listening.Add<StrikeCommandDrawRandomGraveToHandByElement>(e => Draw(e, e.cardsFromGraveToHand, []));

        listening.Add<StrikeCommandGraveCardsToDeckInternal>(e => EnqueueMove(e.cards, GetTargetRole(e)._Deck));
        listening.Add<StrikeCommandMoveRandomCardsFromGraveToDeckBottom>(e => EnqueueMove(e.Sendto, GetTargetRole(e)._Deck));
        listening.Add<StrikeCommandShuffleCardsFromGrave>(e => EnqueueMove(e.MoveList, GetTargetRole(e)._Deck));

        listening.Add<BattleEventCreateCard>(OnCreateCard);
        listening.Add<StrikeCommandCreateRandCardToHand>(e => ShowNew(e, e.sendToHand, [], e.sendToGrave));
        listening.Add<StrikeCommandCreateCardsToHandById>(e => ShowNew(e, e.cardsToMoveToHand, [], e.cardsToMoveToGrave));
        listening.Add<StrikeCommandCopyCardPlaying>(e => ShowNew(e, e.cardsToMoveToHand, [], e.cardsToMoveToGrave));
        listening.Add<StrikeCommandCreateCardsToDeckById>(e => ShowNew(e, [], e.MoveList, []));
        listening.Add<StrikeCommandCreateCardsToDeckTopById>(e => ShowNew(e, [], e.MoveList, []));
        listening.Add<StrikeCommandCreateCardsToDeckTopByType>(e => ShowNew(e, [], e.MoveList, []));
        listening.Add<StrikeCommandCreateCardsToGraveById>(e => ShowNew(e, [], [], e.MoveList));
        listening.Add<StrikeCommandRandomCopyCardFromTo>(e => ShowNew(e, e.cardCopiedToHandList, e.cardCopiedToDeckList, e.cardCopiedToGraveList));

        listening.Add<StrikeCommandFlashCardById>(OnFlashCard);
    }

    private void OnDeckToHand(StrikeCommandDeckToHand e) => Draw(e, e.cardsFromDeckToHand, e.cardsFromDeckToGrave);

    // This comes when the card is made, long before it is seen; its object is made by the step that first moves it.
    private void OnCreateCard(BattleEventCreateCard e)
    {
        if (e.Zone == ECardZone.Deck && !battle!.IsSimulating)
        {
            madeInDeck.Add(e.Card);
        }
    }

    /// <summary>Cards come to the hand; those that it has no room for go to the grave.</summary>
    private void Draw(BaseBattleStrikeCommand command, IReadOnlyList<BattleData_Card> toHand, IReadOnlyList<BattleData_Card> toGrave)
    {
        BattleView_RoleZones side = GetTargetRole(command);
        foreach (BattleData_Card card in (BattleData_Card[])[.. toHand, .. toGrave])
        {
            if (madeInDeck.Remove(card) && Table.Creator.Find(card) is null)
            {
                side._Deck.Put(Table.Creator.ViewOf(card));
            }
        }

        EnqueueMove(toHand, side._Hand, side.IsPlayer ? ShuffleSound : null);
        if (toGrave.Count > 0)
        {
            EnqueueNotice(command, "CardExceedLimit");
            EnqueueMove(toGrave, side._Grave);
        }
    }

    /// <summary>New cards are held up together, so that the player knows them before they vanish into a pile.</summary>
    private void ShowNew(BaseBattleStrikeCommand command, List<BattleData_Card> toHand, List<BattleData_Card> toDeck, List<BattleData_Card> toGrave)
    {
        BattleView_RoleZones side = GetTargetRole(command);
        if (side.IsPlayer && command.isPlayer && toDeck.Count + toGrave.Count == 0)
        {
            // What he made for his own hand he can read there.
            EnqueueMove(toHand, side._Create);
        }
        else
        {
            EnqueueHoldUp([.. toHand, .. toDeck, .. toGrave], side);
        }

        EnqueueMove(toHand, side._Hand);
        EnqueueMove(toDeck, side._Deck);
        EnqueueMove(toGrave, side._Grave);
    }

    private void EnqueueNotice(BaseBattleStrikeCommand command, string key)
    {
        if (command.IsTargetPlayer)
        {
            EnqueueAnim(() =>
            {
                GamePlayerManager.Notify(key);
                return 0.2f;
            });
        }
    }

    private void OnFlashCard(StrikeCommandFlashCardById e)
    {
        foreach (BattleData_Card card in e.Sendto)
        {
            if (Table.Creator.Find(card) is { IsInPlayerHand: true } view)
            {
                view.CardView.FlashCard();
            }
        }
    }
}
