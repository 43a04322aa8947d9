namespace Dusmere.Game;

// Chosen cards of the target come to its hand, or back to its deck.

/// <summary>Parameter: how many can be chosen.</summary>
[BattleFunction("SearchCardFromDeck")]
public sealed class FunctionLogicSearchCardFromDeck : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandSearchCardFromDeck(isPlayer, isTargetSelf, number));
}

/// <summary>Parameters: card type; how many can be chosen.</summary>
[BattleFunction("SearchCardFromDeckByCardType")]
public sealed class FunctionLogicSearchCardFromDeckByCardType : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardType, int number) =>
        Queue(new StrikeCommandSearchCardFromDeckByCardType(isPlayer, isTargetSelf, number, cardType));
}

/// <summary>Parameter: how many can be chosen.</summary>
[BattleFunction("SearchCardFromGrave")]
public sealed class FunctionLogicSearchCardFromGrave : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandSearchCardFromGrave(isPlayer, isTargetSelf, number));
}

/// <summary>Parameter: how many can be chosen.</summary>
[BattleFunction("SearchCardFromGraveToDeck")]
public sealed class FunctionLogicSearchCardFromGraveToDeck : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandSearchCardFromGraveToDeck(isPlayer, isTargetSelf, number));
}

/// <summary>Parameter: how many can be chosen.</summary>
[BattleFunction("SearchCardFromHandToDeck")]
public sealed class FunctionLogicSearchCardFromHandToDeck : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandSearchCardFromHandToDeck(isPlayer, isTargetSelf, number));
}

/// <summary>Parameters: how many can be chosen; element, 5 any.</summary>
[BattleFunction("SearchDeckCardByElement")]
public sealed class FunctionLogicSearchDeckCardByElement : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int number, int element) =>
        Queue(new StrikeCommandSearchDeckCardByElement(isPlayer, isTargetSelf, number, element));
}

/// <summary>Parameters: how many can be chosen; element, 5 any.</summary>
[BattleFunction("SearchGraveCardByElement")]
public sealed class FunctionLogicSearchGraveCardByElement : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int number, int element) =>
        Queue(new StrikeCommandSearchGraveCardByElement(isPlayer, isTargetSelf, number, element));
}

/// <summary>Parameters: how many can be chosen; zone (1 deck, 2 grave); card ids joined by "-".</summary>
[BattleFunction("SearchCardToHandByIdList")]
public sealed class FunctionLogicSearchCardToHandByIdList : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandSearchCardToHandByIdList(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.IntList(3)));
}

/// <summary>On top of the deck. Parameters: a number without meaning; how many can be chosen.</summary>
[BattleFunction("SelectGraveCardToDeck")]
public sealed class FunctionLogicSelectGraveCardToDeckTop : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int unused, int number) => Queue(new StrikeCommandSelectGraveCardToDeckTop(isPlayer, isTargetSelf, number));
}
