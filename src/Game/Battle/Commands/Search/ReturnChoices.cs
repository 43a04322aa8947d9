/*
 * Moves chosen cards from the target's grave or hand into its deck, each class joining one source
 * zone with one end of the deck. GetCardsToSelect gives the offer, and DealDataSelectedCard then
 * gets a chosen card, moves it and calls ShowMove. The offers are lists apart from the zones, so
 * moving a card doesn't change them.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

// Chosen cards go back to the target's deck.

/// <summary>To the bottom. The card that acts isn't offered.</summary>
public sealed class StrikeCommandSearchCardFromGraveToDeck(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new("UISearchCardFromGraveToDeck", NeedSelectNum);

    /// <summary>
    /// When the acting card already lies in the grave, this keeps its own command from putting it
    /// back into the deck.
    /// </summary>
    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.cardGraves.FindAll(card => card != CardBelongTo);

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        Target.GraveToDeckBottom(card);
        ShowMove(card);
    }
}

/// <summary>To the top. The card that acts isn't offered.</summary>
public sealed class StrikeCommandSelectGraveCardToDeckTop(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.cardGraves.FindAll(card => card != CardBelongTo);

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        // GraveToDeck is the move to the top; GraveToDeckBottom in the class above goes to the
        // other end.
        Target.GraveToDeck(card);
        ShowMove(card);
    }
}

/// <summary>To the bottom.</summary>
public sealed class StrikeCommandSearchCardFromHandToDeck(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new("UISearchCardFromHand", NeedSelectNum);

    /// <summary>
    /// The whole hand is offered, without a test for CardBelongTo.
    /// </summary>
    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.GetHandCardCopy();

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        Target.HandToDeckBottom(card);
        ShowMove(card);
    }
}
