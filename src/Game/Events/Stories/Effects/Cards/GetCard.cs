namespace Dusmere.RandomEvents.Effect;

/// <summary>Adds a card, so many times.</summary>
[RandomEventEffectAttr("GETCARD", "NewCard:int")]
public sealed class GetCard : RandomEventEffectInt2
{
    protected override void Apply() => Delegates.AddCard(Value1, Value2);
}
