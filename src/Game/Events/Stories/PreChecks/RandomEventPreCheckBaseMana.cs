/*
 * Compares the hero's mana, read anew at each check, with the amount asked.
 */
namespace Dusmere.Game;

/// <summary>NEED:BASEMANA:n asks for mana.</summary>
[RandomEventPreCheckAttr("BASEMANA", "int")]
public sealed class RandomEventPreCheckBaseMana : RandomEventPreCheck
{
    protected override int Held => Delegates.GetBaseMana();
}
