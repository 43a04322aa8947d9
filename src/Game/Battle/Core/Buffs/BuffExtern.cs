/*
 * Turns a buff's language key into its localized name; a null row gives an empty text.
 */
namespace Dusmere.Game;

using Dusmere.ProtoConfig;

/// <summary>The texts of a buff.</summary>
public static partial class BuffExtern
{
    public static string NameCH(this Buff? row) => row is null ? "" : LocalizationManager.Instance.GetString(row.languageName);

    public static string NameCH(this BattleData_Buff buff) => buff.config.NameCH();
}
