namespace Dusmere.RandomEvents.Effect;

using System;

/// <summary>Changes the maximum life; what is gained comes filled.</summary>
[RandomEventEffectAttr("ADDMAXHP", "int")]
public sealed class AddMaxHp : RandomEventEffectInt
{
    protected override void Apply()
    {
        ToastThenAmount(Value > 0 ? "AddMaxHp" : "LossMaxHp", Math.Abs(Value));
        Run.AddMaxHp(Value);
        if (Value > 0)
        {
            Delegates.Heal(Value, isCounted: false);
        }
    }
}
