namespace Dusmere.Game;

/// <summary>NEED:MAXHP:n asks for maximum life.</summary>
[RandomEventPreCheckAttr("MAXHP", "int")]
public sealed class RandomEventPreCheckMaxHP : RandomEventPreCheck
{
    protected override int Held => Delegates.GetMaxHP();
}
