namespace Dusmere.Game;

/// <summary>New layers first eat another buff. Parameters: buff; layers; the buff that is eaten.</summary>
[BattleFunction("AddBuffByOffsetOtherBuff", "Buff;int;Buff")]
public sealed class FunctionLogicAddBuffByOffsetOtherBuff : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { Surplus = Surplus.Ignored, IsStrict = true };

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandAddBuffByOffsetOtherBuff(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3)));
}
