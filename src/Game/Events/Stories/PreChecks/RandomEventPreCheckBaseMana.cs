namespace Dusmere.Game;

/// <summary>NEED:BASEMANA:n asks for mana.</summary>
[RandomEventPreCheckAttr("BASEMANA")]
public sealed class RandomEventPreCheckBaseMana : RandomEventPreCheck
{
    protected override int Held => Delegates.GetBaseMana();
}
