namespace Dusmere.RandomEvents.Effect;

/// <summary>Experience, with the level-ups that it brings.</summary>
[RandomEventEffectAttr("ADDEXP", "int")]
public sealed class AddExp : RandomEventEffectInt
{
    protected override void Apply()
    {
        Toast("AddExp", Value);
        Delegates.AddExp(Value);
    }
}
