namespace Dusmere.Game;

/// <summary>A buff by frozen hand cards. Parameters: whose, 0 the acting role's; buff; layers for each.</summary>
[BattleFunction("AddBuffByHandFreeze", "int;Buff;number")]
public sealed class FunctionLogicAddBuffByHandFreeze : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { CountError = "FunctionLogicAddBuffByHandFreeze para count error" };

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandAddBuffByHandFreeze(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Float(3)));
}
