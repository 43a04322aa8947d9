namespace Dusmere.RandomEvents.Effect;

/// <summary>Gold; the purse announces it itself.</summary>
[RandomEventEffectAttr("ADDGOLD", "int")]
public sealed class AddGold : RandomEventEffectInt
{
    protected override void Apply() => Delegates.AddGold(Value);
}
