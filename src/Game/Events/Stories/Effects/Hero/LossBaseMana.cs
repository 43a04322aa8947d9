namespace Dusmere.RandomEvents.Effect;

/// <summary>Less mana at the start of every fight.</summary>
[RandomEventEffectAttr("LOSSBASEMANA", "int")]
public sealed class LossBaseMana : RandomEventEffectInt
{
    protected override void Apply()
    {
        Toast("LossBaseMana", Value);
        Delegates.LossBaseMana(Value);
    }
}
