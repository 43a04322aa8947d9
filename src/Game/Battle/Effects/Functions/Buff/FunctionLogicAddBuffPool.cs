namespace Dusmere.Game;

/// <summary>Several buffs at once. Parameters: buffs joined by "-"; layers of each.</summary>
[BattleFunction("AddBuffPool")]
public sealed class FunctionLogicAddBuffPool : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Ids, Whole);

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandAddBuffPool(isPlayer, isTargetSelf, value.IntList(1), value.Int(2)));
}
