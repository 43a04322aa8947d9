namespace Dusmere.Game;

/// <summary>A buff by action points. Parameters: whose, 0 the acting role's; buff; layers for each.</summary>
[BattleFunction("AddBuffByActionNum", "int;Buff;number")]
public sealed class FunctionLogicAddBuffByActionNum : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { CountError = "Function AddBuffByActionNum 填写有误请仔细检查{0}" };

    protected override void Execute(ParameterText value)
    {
        int layers = (int)(value.Float(3) * RoleOfSide(value.Int(1)).Action);
        QueueBuff(value.Int(2), layers);
    }
}
