namespace Dusmere.RandomEvents.Effect;

/// <summary>Takes gold, as far as there is any.</summary>
[RandomEventEffectAttr("LOSSGOLD", "int")]
public sealed class LossGold : RandomEventEffectInt
{
    protected override void Apply()
    {
        Delegates.LossGold(Value);
        Toast("LossGold", Value);
    }
}
