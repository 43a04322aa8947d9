namespace Dusmere.Game;

/// <summary>Buffs of the target merge into one. Parameters: the buff that grows; the buffs that are used up for it.</summary>
[BattleFunction("ConvertBuffByOther", "Buff;Buff;...")]
public sealed class FunctionLogicConvertBuffByOther : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { CountError = "FunctionLogicConvertBuffByOther para count error" };

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandConvertBuffByOther(isPlayer, isTargetSelf, isClear: true, value.Int(1), value.IntsFrom(2)));
}
