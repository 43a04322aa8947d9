namespace Dusmere.Game;

/// <summary>A buff by a value of the acting role. Parameters: buff; layers for each point; property word of the acting role.</summary>
[BattleFunction("AddBuffBySelfProperty", "Buff;number;property")]
public sealed class FunctionLogicAddBuffBySelfProperty : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature =>
        new(Form) { Surplus = Surplus.Ignored, CountError = "Function AddBuffBySelfProperty，需要3个，现在是{0}" };

    protected override void Execute(ParameterText value)
    {
        int layers = (int)(value.Float(2) * role.getPropertyValueByConfig(value[3]));
        QueueBuff(value.Int(1), layers);
    }
}
