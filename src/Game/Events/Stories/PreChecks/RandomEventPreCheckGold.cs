/*
 * Compares the hero's coins, read anew at each check, with the amount.
 */
namespace Dusmere.Game;

/// <summary>NEED:GOLD:n asks for gold.</summary>
[RandomEventPreCheckAttr("GOLD", "int")]
public sealed class RandomEventPreCheckGold : RandomEventPreCheck
{
    protected override int Held => Delegates.GetGoldCount();
}
