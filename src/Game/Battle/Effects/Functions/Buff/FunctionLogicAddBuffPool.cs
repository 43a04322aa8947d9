namespace Dusmere.Game;

/// <summary>Several buffs at once. Parameters: buffs; layers of each.</summary>
[BattleFunction("AddBuffPool", "Buff-...;int")]
public sealed class FunctionLogicAddBuffPool : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandAddBuffPool(isPlayer, isTargetSelf, value.IntList(1), value.Int(2)));
}
