namespace Dusmere.RandomEvents.Effect;

/// <summary>Lowers the maximum life, to 1 at most.</summary>
[RandomEventEffectAttr("LOSSMAXHP", "int")]
public sealed class LossMaxHp : RandomEventEffectInt
{
    protected override void Apply()
    {
        ToastThenAmount("LossMaxHp", Value);
        Delegates.LossMaxHP(Value);
    }
}
