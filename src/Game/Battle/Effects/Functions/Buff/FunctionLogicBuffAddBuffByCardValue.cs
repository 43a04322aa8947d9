namespace Dusmere.Game;

/// <summary>
/// Times a number that the acting card keeps. Parameters: which, from 1; buff; the acting role's buff that is measured; ratio.
/// </summary>
[BattleFunction("BuffAddBuffByCardValue", "int;Buff;Buff;number")]
public sealed class FunctionLogicBuffAddBuffByCardValue : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { IsStrict = true };

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandBuffAddBuffByCardValue(isPlayer, isTargetSelf, value.Int(1), value.Int(2), value.Int(3), value.Float(4)));
}
