namespace Dusmere.RandomEvents.Effect;

/// <summary>More mana at the start of every fight.</summary>
[RandomEventEffectAttr("ADDBASEMANA", "int")]
public sealed class AddBaseMana : RandomEventEffectInt
{
    protected override void Apply()
    {
        Delegates.AddBaseMana(Value);
        ToastThenAmount("AddBaseMana", Value);
    }
}
