namespace Dusmere.Game;

/// <summary>NEED:BASEACTION:n asks for action points.</summary>
[RandomEventPreCheckAttr("BASEACTION", "int")]
public sealed class RandomEventPreCheckBaseAp : RandomEventPreCheck
{
    protected override int Held => Delegates.GetBaseAction();
}
