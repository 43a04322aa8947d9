namespace Dusmere.Game;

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
