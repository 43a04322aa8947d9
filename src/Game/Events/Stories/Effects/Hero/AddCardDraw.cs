namespace Dusmere.RandomEvents.Effect;

/// <summary>More cards drawn every turn; fewer with a negative number.</summary>
[RandomEventEffectAttr("ADDCARDDRAW", "int")]
public sealed class AddCardDraw : RandomEventEffectInt
{
    protected override void Apply() => Delegates.AddCardDraw(Value);
}
