/*
 * Battle commands that move cards of one role from its deck or grave, plus one that only collects
 * cards to flash. Each does its work in DealData. The deck commands pass each card they find to
 * the inherited Take and call ReportNoCard when nothing fits. The grave commands share the sealed
 * DealData of StrikeCommandMoveFromGrave, which filters with IsMeant, draws at random and moves
 * with Move; subclasses replace only these two steps.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>The card of an id that lies nearest to the bottom of the deck comes to the hand.</summary>
public sealed class StrikeCommandMoveCardFromDeckToHand(bool isPlayer, bool isTargetSelf, int cardId) : StrikeCommandDeckToHand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        if (TargetRole(dataCenter).GetDeckCardCardByID(cardId) is { } card)
        {
            Take(dataCenter, card);
        }
        else
        {
            // True if the deck has cards but none of this id, false if it is empty.
            ReportNoCard(isSpecialCard: TargetRole(dataCenter).DeckNum > 0);
        }
    }
}

public sealed class StrikeCommandMoveCardsFromDeckToHandByType(bool isPlayer, bool isTargetSelf, int cardType, int cardNum) : StrikeCommandDeckToHand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        var target = TargetRole(dataCenter);
        if (!target.cardDecks.Exists(card => card.Type == cardType))
        {
            // True for an empty deck too, as Exists finds nothing there either. The loop below
            // still runs and ends at the first null.
            ReportNoCard(isSpecialCard: true);
        }

        for (int i = 0; i < cardNum && target.RandomDeckCard(cardType) is { } card; i++)
        {
            Take(dataCenter, card);
        }
    }
}

/// <summary>Tries the listed ids in random order until so many of them were found in the deck.</summary>
public sealed class StrikeCommandMoveRandomCardToHandFromDeck(bool isPlayer, bool isTargetSelf, int randomNum, IReadOnlyList<int> randomPool)
    : StrikeCommandDeckToHand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        var target = TargetRole(dataCenter);
        if (target.DeckNum == 0)
        {
            ReportNoCard(isSpecialCard: false);
            return;
        }

        // Pop takes ids out of its list, so it gets a copy and the caller's randomPool stays
        // whole.
        List<int> ids = [.. randomPool];
        // Each try uses up an id, but only a hit counts. With randomNum 2 and the ids 5, 6 and 7,
        // of which the deck has only 7, all three are tried and one card comes.
        for (int found = 0; found < randomNum && ids.Count > 0;)
        {
            if (target.GetDeckCardCardByID(dataCenter.Random.Pop(ids)) is { } card)
            {
                Take(dataCenter, card);
                found++;
            }
        }
    }
}

/// <summary>Moves random cards of the grave; never the card that acts.</summary>
public abstract class StrikeCommandMoveFromGrave(bool isPlayer, bool isTargetSelf, int num) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    /// <summary>
    /// Only the cards for which Move returned true.
    /// </summary>
    public List<BattleData_Card> Sendto { get; } = [];

    /// <summary>
    /// Null until DealData has run.
    /// </summary>
    public BattleData_Role? Role { get; private set; }

    public sealed override void DealData(BattleDataCenter dataCenter)
    {
        Role = TargetRole(dataCenter);
        if (Role.GraveNum == 0)
        {
            // Only an empty grave adds this command. If the grave has cards but none is meant,
            // nothing is reported.
            ExcuteAddOtherCmd(new StrikeCommandDrawCardNoCardInternal(isSpecialCard: false, isPlayer, isTargetSelf));
            return;
        }

        var cards = Role.cardGraves.FindAll(card => card != CardBelongTo && IsMeant(card));
        // PopSome draws from the filtered list, so Move can change cardGraves meanwhile. FindAll
        // runs Move on each drawn card and keeps those that moved; a refused card isn't replaced
        // by another, so fewer than num may come.
        Sendto.AddRange(dataCenter.Random.PopSome(cards, num, isUseSeed: true).FindAll(card => Move(Role, card)));
    }

    protected virtual bool IsMeant(BattleData_Card card) => true;

    /// <summary>
    /// Null means that the card didn't reach the hand, which keeps it out of Sendto.
    /// </summary>
    protected virtual bool Move(BattleData_Role role, BattleData_Card card) => role.GraveToHand(card) is not null;
}

public sealed class StrikeCommandMoveRandomCarsFromGraveToHand(bool isPlayer, bool isTargetSelf, int num) : StrikeCommandMoveFromGrave(isPlayer, isTargetSelf, num);

public sealed class StrikeCommandMoveRandomCardsFromGraveToHandByType(bool isPlayer, bool isTargetSelf, int type, int num)
    : StrikeCommandMoveFromGrave(isPlayer, isTargetSelf, num)
{
    protected override bool IsMeant(BattleData_Card card) => card.Type == type;
}

public sealed class StrikeCommandMoveRandomCardsFromGraveToDeckBottom(bool isPlayer, bool isTargetSelf, int num) : StrikeCommandMoveFromGrave(isPlayer, isTargetSelf, num)
{
    protected override bool Move(BattleData_Role role, BattleData_Card card)
    {
        role.GraveToDeckBottom(card);
        // The card counts as moved without a check, so each drawn card is listed in Sendto.
        return true;
    }
}

/// <summary>Lets the player's hand cards of some ids flash; nothing else.</summary>
public sealed class StrikeCommandFlashCardById(bool isPlayer, bool isTargetSelf, IReadOnlyList<int> ids) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> Sendto { get; private set; } = [];

    public override void DealData(BattleDataCenter dataCenter)
    {
        if (IsTargetPlayer)
        {
            // IReadOnlyList has no Contains of its own, hence the call to Enumerable. For another
            // target than the player the list stays empty.
            Sendto = dataCenter.BattleDataPlayer.GetAllCard().FindAll(card => System.Linq.Enumerable.Contains(ids, card.config.id));
        }
    }
}
