/*
 * Turns named battle effects into queued commands that move cards between deck, grave and hand, or
 * make them flash. Each class ties one effect name to an Execute override, which hands its parsed
 * parameters, together with isPlayer and isTargetSelf, to a new command; Execute itself moves no
 * card. Effects with plain values receive them typed from the base class, while those with an id
 * list receive the ParameterText and read it by position.
 */
namespace Dusmere.Game;

// Cards change their zone without a choice.

/// <summary>The player's cards flash. Parameter: card ids joined by "-".</summary>
[BattleFunction("FlashCardById")]
public sealed class FunctionLogicFlashCardById : FunctionVKRBattleBase<ParameterText>
{
    /// <summary>
    /// The whole id list counts as one parameter, because its ids are joined inside it.
    /// </summary>
    protected override int ParameterCount => 1;

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandFlashCardById(isPlayer, isTargetSelf, value.IntList(1)));
}

/// <summary>Parameter: card id.</summary>
[BattleFunction("MoveCardFromDeckToHand")]
public sealed class FunctionLogicMoveCardFromDeckToHand : FunctionVKRBattleBase<int>
{
    protected override void Execute(int cardId) => Queue(new StrikeCommandMoveCardFromDeckToHand(isPlayer, isTargetSelf, cardId));
}

/// <summary>Parameters: card type; how many.</summary>
[BattleFunction("MoveCardsFromDeckToHandByType")]
public sealed class FunctionLogicMoveCardsFromDeckToHandByType : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardType, int number) =>
        Queue(new StrikeCommandMoveCardsFromDeckToHandByType(isPlayer, isTargetSelf, cardType, number));
}

/// <summary>Parameters: how many; card ids joined by "-".</summary>
[BattleFunction("MoveRandCardToHandFromDeck")]
public sealed class FunctionLogicMoveRandomCardToHandFromDeck : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 2;

    /// <summary>
    /// Positions start at 1, so the number is read from 1 and the id list from 2; both must agree
    /// with ParameterCount.
    /// </summary>
    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandMoveRandomCardToHandFromDeck(isPlayer, isTargetSelf, value.Int(1), value.IntList(2)));
}

/// <summary>
/// Parameter: how many cards go from the grave to the bottom of the deck.
/// </summary>
[BattleFunction("MoveRandomCardsFromGraveToDeckBottom")]
public sealed class FunctionLogicMoveRandomCardsFromGraveToDeck : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandMoveRandomCardsFromGraveToDeckBottom(isPlayer, isTargetSelf, number));
}

/// <summary>
/// Parameter: how many cards; no card type narrows the pick here.
/// </summary>
[BattleFunction("MoveRandomCardsFromGraveToHand")]
public sealed class FunctionLogicMoveRandomCardsFromGraveToHand : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandMoveRandomCarsFromGraveToHand(isPlayer, isTargetSelf, number));
}

/// <summary>Parameters: card type; how many.</summary>
[BattleFunction("MoveRandomCardsFromGraveToHandByType")]
public sealed class FunctionLogicMoveRandomCardsFromGraveToHandByType : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardType, int number) =>
        Queue(new StrikeCommandMoveRandomCardsFromGraveToHandByType(isPlayer, isTargetSelf, cardType, number));
}
