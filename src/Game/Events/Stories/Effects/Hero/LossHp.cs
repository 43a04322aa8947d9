namespace Dusmere.RandomEvents.Effect;

/// <summary>Takes life, but never the last.</summary>
[RandomEventEffectAttr("LOSSHP", "int")]
public sealed class LossHp : RandomEventEffectInt
{
    protected override void Apply()
    {
        Toast("LossHp", Value);
        Delegates.LossHP(Value);
    }
}
