namespace Dusmere.Game;

[BattleFunction("AddAction")]
public sealed class FunctionLogicAddAction : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandActionChange(isPlayer, isTargetSelf, change, isSetValue: false));
}

/// <summary>Changes what the target regains each turn.</summary>
[BattleFunction("AddMaxAction")]
public sealed class FunctionLogicAddMaxAction : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandAddMaxAction(isPlayer, isTargetSelf, change));
}

[BattleFunction("AddGold")]
public sealed class FunctionLogicAddGold : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandAddGold(isPlayer, isTargetSelf, change));
}

/// <summary>Changes the experience that the player gets for a victory.</summary>
[BattleFunction("AddExp")]
public sealed class FunctionLogicAddExp : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandAddExp(role, change));
}

[BattleFunction("AddPsionic")]
public sealed class FunctionLogicAddPsionic : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandAddPsionic(isPlayer, isTargetSelf, change));
}

/// <summary>Adds a multiple of a value to it. Parameters: factor; property word.</summary>
[BattleFunction("AddPropertyByMultiple")]
public sealed class FunctionLogicAddPropertyByMultiple : FunctionVKRBattleBase<float, string>
{
    protected override void Execute(float factor, string word) =>
        Queue(new StrikeCommandAddPropertyByMultiple(factor, word, isPlayer, isTargetSelf));
}

/// <summary>Has no effect; tables may name it.</summary>
[BattleFunction("AddPropertyByLostHp")]
public sealed class FunctionLogicAddPropertyByLostHp : FunctionVKRBattleBase<int, float>;
