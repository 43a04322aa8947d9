namespace Dusmere.Game;

/// <summary>
/// A buff by another, within a bound. Parameters: buff; measured buff; ratio; the buff whose layers bound the gain; the buff
/// whose layers lower that bound.
/// </summary>
[BattleFunction("BuffAddBuffByLayerLimit", "Buff;Buff;number;Buff;Buff")]
public sealed class FunctionLogicBuffAddBuffByLayerLimit : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { Surplus = Surplus.Ignored };

    protected override void Execute(ParameterText value) => Queue(new StrikeCommandBuffAddBuffByLayerLimit(
        isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Float(3), value.Int(4), value.Int(5)));
}
