/*
 * Turns battle functions that ban, freeze, replace or discard cards into strike commands. Each
 * Execute only reads its parameters and queues one command, so picking the cards and changing them
 * is left to that command. Functions with one or two plain numbers receive them typed; those with
 * a list or three numbers take a ParameterText, declare its ParameterCount and read it by
 * positions that start at 1.
 */
namespace Dusmere.Game;

/// <summary>Parameter: card types joined by "-", forbidden for the acting role itself.</summary>
[BattleFunction("CantCardType")]
public sealed class FunctionCantCardType : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 1;

    /// <summary>
    /// The whole list travels in one command, so "1-3" queues a single ban for both types.
    /// </summary>
    protected override void Execute(ParameterText value) => Queue(new StrikeCommandAddCantCardType(isPlayer, isTargetSelf, value.IntList(1)));
}

/// <summary>
/// Parameter: card types joined by "-", as for "CantCardType", whose ban is lifted for them.
/// </summary>
[BattleFunction("DelCantCardType")]
public sealed class FunctionDelCantCardType : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 1;

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandDelCantCardType(isPlayer, isTargetSelf, value.IntList(1)));
}

/// <summary>Parameters: how many; turns.</summary>
[BattleFunction("ForbidCardBySelect")]
public sealed class FunctinLogicForbidCardBySelect : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int number, int turns) => Queue(new StrikeCommandForbidCardBySelect(isPlayer, isTargetSelf, number, turns));
}

/// <summary>Parameters: how many; turns.</summary>
[BattleFunction("FreezeCardBySelect")]
public sealed class FunctionLogicFreezeCardBySelect : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int number, int turns) => Queue(new StrikeCommandFreezeCardBySelect(isPlayer, isTargetSelf, number, turns));
}

/// <summary>Parameters: how many; turns.</summary>
[BattleFunction("RandomFreezeCard")]
public sealed class FunctionLogicRandomFreezeCard : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int number, int turns) => Queue(new StrikeCommandRandomFreezeCard(isPlayer, isTargetSelf, number, turns));
}

/// <summary>Parameters: how many; the card type that is spared; turns.</summary>
[BattleFunction("RandomFreezeCardExceptType")]
public sealed class FunctionLogicRandomFreezeCardExceptType : FunctionVKRBattleBase<ParameterText>
{
    /// <summary>
    /// Must cover the highest position that Execute reads, here 3.
    /// </summary>
    protected override int ParameterCount => 3;

    /// <summary>
    /// The type stands before the turns in the parameters, and both are whole numbers, so the
    /// argument names keep them from being swapped unnoticed: 2, 5, 3 means two cards, type 5
    /// spared, three turns.
    /// </summary>
    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandRandomFreezeCardExceptType(isPlayer, isTargetSelf, value.Int(1), round: value.Int(3), cardType: value.Int(2)));
}

/// <summary>Parameters: how many; the card type that is spared; turns.</summary>
[BattleFunction("RandomCantHandCardExceptType")]
public sealed class FunctionLogicRandomCantHandCardExceptType : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    /// <summary>
    /// Same parameter order as "RandomFreezeCardExceptType", but a different command is queued.
    /// </summary>
    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandRandomCantHandCardExceptType(isPlayer, isTargetSelf, value.Int(1), round: value.Int(3), cardType: value.Int(2)));
}

/// <summary>Parameters: how many; card id of the new cards.</summary>
[BattleFunction("RandomReplaceCardByFreeze")]
public sealed class FunctionLogicRandomReplaceCardByFreeze : FunctionVKRBattleBase<int, int>
{
    /// <summary>
    /// The second number is a card id here, not turns as in the other functions that take two
    /// numbers.
    /// </summary>
    protected override void Execute(int number, int cardId) => Queue(new StrikeCommandRandomReplaceCardByFreeze(isPlayer, isTargetSelf, number, cardId));
}

/// <summary>Chosen frozen hand cards are discarded. Parameter: how many.</summary>
[BattleFunction("DiscardCardByFreeze")]
public sealed class FunctionLogicDiscardCardByFreeze : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandDiscardCardByFreeze(isPlayer, isTargetSelf, number));
}
