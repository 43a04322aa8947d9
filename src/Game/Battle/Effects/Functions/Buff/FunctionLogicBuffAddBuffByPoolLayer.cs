namespace Dusmere.Game;

/// <summary>A buff by all layers that the acting role has of some others. Parameters: buff; ratio; measured buffs.</summary>
[BattleFunction("BuffAddBuffByPoolLayer", "Buff;number;Buff-...")]
public sealed class FunctionLogicBuffAddBuffByPoolLayer : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { CountError = "FunctionLogicBuffAddBuffByPoolLayer para count error" };

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandBuffAddBuffByPoolLayer(isPlayer, isTargetSelf, value.Int(1), value.Float(2), value.IntList(3)));
}
