namespace Dusmere.Game;

/// <summary>A buff by another. Parameters: buff; the acting role's buff that is measured; ratio.</summary>
[BattleFunction("BuffAddBuffByLayer", "Buff;Buff;number")]
public sealed class FunctionLogicRoleAddBuffByOtherBuffLayers : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { Surplus = Surplus.Ignored, IsStrict = true };

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandRoleAddBuffByOtherBuffLayers(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Float(3)));
}
