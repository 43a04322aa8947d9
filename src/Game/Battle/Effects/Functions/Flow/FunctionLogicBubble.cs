namespace Dusmere.Game;

/// <summary>The monster speaks. Parameters: text key; sound; level, which decides how long the bubble stays.</summary>
[BattleFunction("Bubble", "text;sound(FX/)?;int")]
public sealed class FunctionLogicBubble : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Form) { Surplus = Surplus.Ignored, CountError = "Function Bubble，需要3个，现在是{0}" };

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandBubble(isPlayer, isTargetSelf, value[1], value[2], value.Int(3)));
}
