namespace Dusmere.Game;

using Dusmere.ProtoConfig;

/// <summary>The texts of a buff.</summary>
public static class BuffExtern
{
    public static string NameCH(this Buff? row) => row is null ? "" : LocalizationManager.Instance.GetString(row.languageName);

    public static string NameCH(this BattleData_Buff buff) => buff.config.NameCH();

    public static string NameIdCh(this Buff? row) => row is null ? "NULL_BUFF" : $"{row.id}_{row.NameCH()}";

    public static string DescCH(this Buff row) => LocalizationManager.Instance.GetString(row.des);

    /// <summary>The description without its marks: for logs.</summary>
    public static string DescCutRich(this Buff row) => CardExtern.CutRich(row.DescCH());
}
