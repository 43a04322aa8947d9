/*
 * Reads a start rune's effect text, one method for each increment kind. Each passes the text with
 * its own JobIncrementKind to BuffManaager.ParseJobIncrement and returns the number unchanged.
 * They keep no state, and a null rune is accepted: the parser is then given a null effect.
 */
namespace Dusmere.Game;

using Dusmere.ProtoConfig;

// What a start rune adds to a new hero, kind by kind; nothing without a row.
public static partial class RuneExtern
{
    public static int MaxHpIncrement(this Rune? rune) => BuffManaager.ParseJobIncrement(rune?.effect, JobIncrementKind.MaxHP);

    public static int ManaIncrement(this Rune? rune) => BuffManaager.ParseJobIncrement(rune?.effect, JobIncrementKind.MaxMana);

    public static int ApIncrement(this Rune? rune) => BuffManaager.ParseJobIncrement(rune?.effect, JobIncrementKind.MaxAP);

    public static int GoldIncrement(this Rune? rune) => BuffManaager.ParseJobIncrement(rune?.effect, JobIncrementKind.InitGold);

    public static int DrawCardIncrement(this Rune? rune) => BuffManaager.ParseJobIncrement(rune?.effect, JobIncrementKind.DrawCard);

    public static int MaxDizzinessIncrement(this Rune? rune) => BuffManaager.ParseJobIncrement(rune?.effect, JobIncrementKind.MaxDizziness);
}
