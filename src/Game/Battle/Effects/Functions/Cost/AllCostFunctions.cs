/*
 * Turns cost effects from card data into commands. Each class is tied to a name by its
 * BattleFunction attribute; its Execute receives the parameters, adds isPlayer and isTargetSelf to
 * say whose cards are meant, and queues one command. No card is touched and no value checked here,
 * so which cards match and how a cost is stored is up to the commands.
 */
namespace Dusmere.Game;

// What the target's cards cost, in its deck, hand and grave.

[BattleFunction("AddAllCardCost")]
public sealed class FunctionLogicAddAllCardCost : FunctionVKRBattleBase<int>
{
    /// <summary>
    /// The change is relative and goes on unclamped, negative values included.
    /// </summary>
    protected override void Execute(int change) => Queue(new StrikeCommandAddAllCardCost(isPlayer, isTargetSelf, change));
}

/// <summary>Parameters: card id; change.</summary>
[BattleFunction("AddCardActionCost")]
public sealed class FunctionLogicAddCardActionCost : FunctionVKRBattleBase<int, int>
{
    /// <summary>
    /// Both parameters are plain ints, so the compiler won't notice if id and change are swapped.
    /// </summary>
    protected override void Execute(int cardId, int change) =>
        Queue(new StrikeCommandAddAllCardActionCostById(isPlayer, isTargetSelf, cardId, change));
}

/// <summary>Parameters: card type; change.</summary>
[BattleFunction("AddCardTypeActionCost")]
public sealed class FunctionLogicAddCardTypeActionCost : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardType, int change) =>
        Queue(new StrikeCommandAddAllCardActionCostByType(isPlayer, isTargetSelf, cardType, change));
}

[BattleFunction("SetAllCardCost")]
public sealed class FunctionLogicSetAllCardCost : FunctionVKRBattleBase<int>
{
    /// <summary>
    /// An absolute cost, where AddAllCardCost passes a difference.
    /// </summary>
    protected override void Execute(int cost) => Queue(new StrikeCommandSetAllCardCost(isPlayer, isTargetSelf, cost));
}

/// <summary>Parameters: card type; cost.</summary>
[BattleFunction("SetCardCostByCardType")]
public sealed class FunctionLogicSetCardCostByCardType : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardType, int cost) => Queue(new StrikeCommandSetCardCostByCardType(isPlayer, isTargetSelf, cardType, cost));
}

[BattleFunction("RecoverAllCardCost")]
public sealed class FunctionLogicRecoverAllCardCost : FunctionVKRBattleBase<ParameterText>
{
    /// <summary>
    /// Nothing is read from value; ParameterText only fills the base class's type argument.
    /// </summary>
    protected override void Execute(ParameterText value) => Queue(new StrikeCommandRecoverAllCardCost(isPlayer, isTargetSelf));
}

[BattleFunction("RecoverCardCostById")]
public sealed class FunctionLogicRecoverCardCostById : FunctionVKRBattleBase<int>
{
    protected override void Execute(int cardId) => Queue(new StrikeCommandRecoverCardCostById(isPlayer, isTargetSelf, cardId));
}

[BattleFunction("RecoverCardCostByType")]
public sealed class FunctionLogicRecoverCardCostByType : FunctionVKRBattleBase<int>
{
    protected override void Execute(int cardType) => Queue(new StrikeCommandRecoverCardCostByType(isPlayer, isTargetSelf, cardType));
}

/// <summary>Parameters: change of the action cost; card ids joined by "-".</summary>
[BattleFunction("ChangeCostByCardPool")]
public sealed class FunctionLogicChangeCostByCardPool : FunctionVKRBattleBase<ParameterText>
{
    /// <summary>
    /// The id list counts as one parameter however many ids it holds.
    /// </summary>
    protected override int ParameterCount => 2;

    /// <summary>
    /// Positions start at 1: a change of -1 with ids "101-102" arrives as -1 and the list 101, 102.
    /// </summary>
    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandChangeCostByCardPool(isPlayer, isTargetSelf, value.Int(1), value.IntList(2)));
}

/// <summary>Only while the cards stay in the hand. Parameters as "ChangeCostByCardPool".</summary>
[BattleFunction("ChangeHandCostByPool")]
public sealed class FunctionLogicChangeHandCostByPool : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 2;

    /// <summary>
    /// Reads the same parameters as ChangeCostByCardPool; only the queued command differs, so the
    /// limit to the hand rests on it.
    /// </summary>
    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandChangeHandCostByPool(isPlayer, isTargetSelf, value.Int(1), value.IntList(2)));
}
