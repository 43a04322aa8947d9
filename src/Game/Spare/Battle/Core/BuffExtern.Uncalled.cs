/*
 * Turns a buff row into readable text, from its id, name and localized description.
 */
namespace Dusmere.Game;

using Dusmere.ProtoConfig;

public static partial class BuffExtern
{
    /// <summary>
    /// Accepts null too, and then gives "NULL_BUFF".
    /// </summary>
    public static string NameIdCh(this Buff? row) => row is null ? "NULL_BUFF" : $"{row.id}_{row.NameCH()}";

    public static string DescCH(this Buff row) => LocalizationManager.Instance.GetString(row.des);

    /// <summary>The description without its marks: for logs.</summary>
    public static string DescCutRich(this Buff row) => CardExtern.CutRich(row.DescCH());
}
