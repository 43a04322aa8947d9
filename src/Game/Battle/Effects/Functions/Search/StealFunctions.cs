namespace Dusmere.Game;

// Chosen cards pass to the other side.

/// <summary>Parameter: how many can be chosen.</summary>
[BattleFunction("StealCardFromDeck")]
public sealed class FunctionLogicStealCardFromDeck : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandStealCardFromDeck(isPlayer, isTargetSelf, number));
}

/// <summary>Parameter: how many can be chosen.</summary>
[BattleFunction("StealCardFromGrave")]
public sealed class FunctionLogicStealCardFromGrave : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandStealCardFromGrave(isPlayer, isTargetSelf, number));
}

/// <summary>Parameter: how many can be chosen.</summary>
[BattleFunction("StealCardFromHand")]
public sealed class FunctionLogicStealCardFromHand : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandStealCardFromHand(isPlayer, isTargetSelf, number));
}

/// <summary>Parameters: how many can be chosen; card type.</summary>
[BattleFunction("StealCardFromHandByType")]
public sealed class FunctionLogicStealCardFromHandByType : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int number, int cardType) =>
        Queue(new StrikeCommandStealCardFromHandByType(isPlayer, isTargetSelf, number, cardType));
}

/// <summary>Parameters: how many can be chosen; zone (1 deck, 2 grave); card ids joined by "-".</summary>
[BattleFunction("StealCardToHandByIdList")]
public sealed class FunctionLogicStealCardToHandByIdList : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandStealCardToHandByIdList(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.IntList(3)));
}

/// <summary>Parameter: how many.</summary>
[BattleFunction("RandomStealCardFromHand")]
public sealed class FunctionLogicRandomStealCardFromHand : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandRandomStealCardFromHand(isPlayer, isTargetSelf, number));
}

/// <summary>The acting role gives hand cards away.</summary>
[BattleFunction("SelectHandCardToEnemy")]
public sealed class FunctionLogicSelectHandCardToEnemy : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandSelectHandCardToEnemy(isPlayer, isTargetSelf, number));
}
