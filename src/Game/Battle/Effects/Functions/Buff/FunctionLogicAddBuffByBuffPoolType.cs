namespace Dusmere.Game;

/// <summary>
/// A buff by how many of some buffs a side has. Parameters: whose buffs, 0 the player's; buff to give; ratio; buffs to count.
/// </summary>
[BattleFunction("AddBuffByBuffPoolType", "int;Buff;number;Buff-...")]
public sealed class FunctionLogicAddBuffByBuffPoolType : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { CountError = "FunctionLogicAddBuffByBuffPoolType para count error" };

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandAddBuffByBuffPoolType(
        isPlayer, isTargetSelf, value.Int(1) == 0, value.Int(2), value.Float(3), value.IntList(4)));
}
