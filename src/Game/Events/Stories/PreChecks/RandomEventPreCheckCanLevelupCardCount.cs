namespace Dusmere.Game;

/// <summary>NEED:CARD:UP:n asks for cards that can be upgraded.</summary>
[RandomEventPreCheckAttr("CARD:UP", "int")]
public sealed class RandomEventPreCheckCanLevelupCardCount : RandomEventPreCheck
{
    protected override int Held => Delegates.GetCardCountWhichCanLevelup();
}
