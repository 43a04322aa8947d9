namespace Dusmere.Game;

// Buffs by other buffs, measured when the buff is given.

/// <summary>By the difference of two buffs. Parameters: buff; ratio; side-buff; side-buff, where side 0 is the target.</summary>
[BattleFunction("AddBuffByBuffCompare")]
public sealed class FunctionLogicAddBuffByBuffCompare : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 4;

    protected override void Execute(ParameterText value)
    {
        if (value.IntList(3) is [var firstSide, var firstBuff] && value.IntList(4) is [var secondSide, var secondBuff])
        {
            Queue(new StrikeCommandAddBuffByBuffCompare(
                isPlayer, isTargetSelf, value.Int(1), value.Float(2), (firstSide, firstBuff), (secondSide, secondBuff)));
        }
        else
        {
            Debug.LogErrorFormat("Function AddBuffByBuffCompare is error {0}", value);
        }
    }
}

/// <summary>Parameters: whose buffs, 0 the player's; buff to give; ratio; buffs to count, joined by "-".</summary>
[BattleFunction("AddBuffByBuffPoolType")]
public sealed class FunctionLogicAddBuffByBuffPoolType : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 4;

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandAddBuffByBuffPoolType(
        isPlayer, isTargetSelf, value.Int(1) == 0, value.Int(2), value.Float(3), value.IntList(4)));
}

/// <summary>Parameters: buffs joined by "-"; layers of each.</summary>
[BattleFunction("AddBuffPool")]
public sealed class FunctionLogicAddBuffPool : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 2;

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandAddBuffPool(isPlayer, isTargetSelf, value.IntList(1), value.Int(2)));
}

/// <summary>New layers first eat another buff. Parameters: buff; layers; the buff that is eaten.</summary>
[BattleFunction("AddBuffByOffsetOtherBuff")]
public sealed class FunctionLogicAddBuffByOffsetOtherBuff : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandAddBuffByOffsetOtherBuff(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3)));
}

/// <summary>Parameters: buff; the acting role's buff that is measured; ratio.</summary>
[BattleFunction("BuffAddBuffByLayer")]
public sealed class FunctionLogicRoleAddBuffByOtherBuffLayers : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandRoleAddBuffByOtherBuffLayers(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Float(3)));
}

/// <summary>Parameters: buff; the opposite role's buff that is measured; ratio.</summary>
[BattleFunction("AddBuffByEnemyBuffLayer")]
public sealed class FunctionLogicRoleAddBuffByEnemyBuffLayer : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandRoleRoleAddBuffByEnemyBuffLayer(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Float(3)));
}

/// <summary>Parameters: buff; measured buff; ratio; the buff whose layers bound the gain; the buff whose layers lower that bound.</summary>
[BattleFunction("BuffAddBuffByLayerLimit")]
public sealed class FunctionLogicBuffAddBuffByLayerLimit : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 5;

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandBuffAddBuffByLayerLimit(
        isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Float(3), value.Int(4), value.Int(5)));
}

/// <summary>Parameters: buff; ratio; measured buffs joined by "-".</summary>
[BattleFunction("BuffAddBuffByPoolLayer")]
public sealed class FunctionLogicBuffAddBuffByPoolLayer : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 3;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandBuffAddBuffByPoolLayer(isPlayer, isTargetSelf, value.Int(1), value.Float(2), value.IntList(3)));
}

/// <summary>Times a number that the acting card keeps. Parameters: which, from 1; buff; the acting role's buff that is measured; ratio.</summary>
[BattleFunction("BuffAddBuffByCardValue")]
public sealed class FunctionLogicBuffAddBuffByCardValue : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 4;

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandBuffAddBuffByCardValue(
        isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3), value.Float(4), isEnemysBuff: false));
}

/// <summary>As "BuffAddBuffByCardValue", measuring a buff of the opposite role.</summary>
[BattleFunction("BuffEnemyAddBuffByCardValue")]
public sealed class FunctionLogicBuffEnemyAddBuffByCardValue : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 4;

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandBuffAddBuffByCardValue(
        isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3), value.Float(4), isEnemysBuff: true));
}
