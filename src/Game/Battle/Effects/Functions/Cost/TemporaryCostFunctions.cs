namespace Dusmere.Game;

// Action costs for some turns of the owner; 0 turns: for the rest of the battle.

/// <summary>Random hand cards. Parameters: how many; change; turns.</summary>
[BattleFunction("AddCostRandom")]
public sealed class FunctionlogicAddCostRandom : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandAddCostRandom(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3), isCostDelta: true));
}

/// <summary>Random hand cards. Parameters: how many; cost; turns.</summary>
[BattleFunction("SetCostRandom")]
public sealed class FunctionlogicSetCostRandom : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandAddCostRandom(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3), isCostDelta: false));
}

/// <summary>Parameters: card type; how many; change; turns.</summary>
[BattleFunction("AddCostRandomByType")]
public sealed class FunctionlogicAddCostRandomByType : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 4;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandAddCostRandomByType(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3), value.Int(4), isCostDelta: true));
}

/// <summary>Parameters: zone (0 hand, 1 deck, 2 grave); how many can be chosen; change; turns.</summary>
[BattleFunction("AddCostBySelect")]
public sealed class FunctionlogicAddCostBySelect : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 4;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandChangeCostBySelect(
            isPlayer, isTargetSelf, value.Int(2), value.Int(1), value.Int(3), value.Int(4), isCostDelta: true, idList: []));
}

/// <summary>Parameters: zone; how many can be chosen; cost; turns.</summary>
[BattleFunction("ChangeCostBySelect")]
public sealed class FunctionlogicChangeCostBySelect : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 4;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandChangeCostBySelect(
            isPlayer, isTargetSelf, value.Int(2), value.Int(1), value.Int(3), value.Int(4), isCostDelta: false, idList: []));
}

/// <summary>Parameters: zone; how many can be chosen; cost; turns; card ids joined by "-".</summary>
[BattleFunction("ChangeCostBySelectIdList")]
public sealed class FunctionlogicChangeCostBySelectIdList : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 5;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandChangeCostBySelect(
            isPlayer, isTargetSelf, value.Int(2), value.Int(1), value.Int(3), value.Int(4), isCostDelta: false, value.IntList(5)));
}

/// <summary>Parameters: how many can be chosen; element, 5 any; cost; turns.</summary>
[BattleFunction("SearchDeckCardByElementSetCost")]
public sealed class FunctionLogicSearchDeckCardByElementSetCost : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 4;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandSearchDeckCardByElementSetCost(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3), value.Int(4)));
}

/// <summary>Parameters: copies; element, 5 any; their cost.</summary>
[BattleFunction("CopyHandElementCardSetCost")]
public sealed class FunctionLogicCopyHandElementCardSetCost : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandCopyHandElementCardSetCost(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3), needSelectNum: 1));
}

/// <summary>Parameters: how many; card type; cost; turns.</summary>
[BattleFunction("DrawRandomDeckToHandByTypeSetCost")]
public sealed class FunctionLogicDrawRandomDeckToHandByTypeSetCost : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 4;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandDrawRandomDeckToHandByTypeSetCost(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3), value.Int(4)));
}
