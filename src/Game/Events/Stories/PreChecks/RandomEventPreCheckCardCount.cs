namespace Dusmere.Game;

/// <summary>NEED:CARD:ALL:n asks for a deck of that size.</summary>
[RandomEventPreCheckAttr("CARD:ALL", "int")]
public sealed class RandomEventPreCheckCardCount : RandomEventPreCheck
{
    protected override int Held => Delegates.GetCardCount();
}
