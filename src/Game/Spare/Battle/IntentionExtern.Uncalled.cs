/*
 * Turns a row's functions or intention types into text through EachAfter, given a semicolon.
 */
namespace Dusmere.Game;

using Dusmere.ProtoConfig;

public static partial class IntentionExtern
{
    public static string FuncsStr(this Intention row) => EachAfter(';', row.functions);

    public static string IntentioTypeStr(this Intention row) => EachAfter(';', row.intentionType);
}
