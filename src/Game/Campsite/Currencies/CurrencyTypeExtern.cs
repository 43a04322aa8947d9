/*
 * Turns a currency into its texts, the player's balance and the notice of a change, and a job into
 * the currency of its meteors. FirstJobMeteor shifts a job's number to its currency's number and
 * back, so no table is needed. ShownJob lets six jobs through and gives null for the rest; names,
 * descriptions and GetCurrencyTypeByJobType follow it. GetNum goes by the number range instead, so
 * it also counts meteors of jobs that ShownJob leaves out.
 */
namespace Dusmere.Game;

using Dusmere.Data;
using Dusmere.ProtoConfig;

/// <summary>How a currency is shown, how much the player has, and which notice tells of a change.</summary>
public static partial class CurrencyTypeExtern
{
    /// <summary>
    /// 3 - 1 = 2, so currency 5 belongs to job 3, the Samurai. Both enums must keep the jobs in the
    /// same order.
    /// </summary>
    private const int FirstJobMeteor = (int)CurrencyType.JobMeteorWarrior - (int)Job_Type.Warrior;

    public static string GetName(CurrencyType type) => Localized(type switch
    {
        CurrencyType.CommonMeteor => "UIOmnipotentMeteor",
        CurrencyType.DarkMeteor => "UIStarCore",
        CurrencyType.SkinStamps => "UISkincoin",
        _ => JobMeteorKey(type),
    });

    /// <summary>What it is for.</summary>
    public static string GetDesc1(CurrencyType type) => Localized(DescriptionKey(type, "_spec"));

    /// <summary>Where it comes from.</summary>
    public static string GetDesc2(CurrencyType type) => Localized(DescriptionKey(type, "_get"));

    public static int GetNum(CurrencyType type) => type switch
    {
        CurrencyType.CommonMeteor => AccountDataManager.Instance.AccountData.CommonMeteor,
        CurrencyType.DarkMeteor => AccountDataManager.Instance.AccountData.DarkMeteor,
        CurrencyType.SkinStamps => AccountDataManager.Instance.AccountData.skinStamps,
        >= CurrencyType.JobMeteorWarrior and <= CurrencyType.JobMeteorAlchemist =>
            JobDataExtern.GetMeteorNum(AccountDataManager.Instance.GetJob((int)type - FirstJobMeteor)),
        _ => 0,
    };

    /// <summary>
    /// Job meteors share the common meteor's notice, which by itself does not tell which of them
    /// changed.
    /// </summary>
    public static DataChangeType GetDataChangeType(CurrencyType type) => type switch
    {
        CurrencyType.DarkMeteor => DataChangeType.OnDarkMeteorNumChange,
        CurrencyType.SkinStamps => DataChangeType.OnSkinStampsChange,
        _ => DataChangeType.OnMeteorNumChange,
    };

    /// <summary>The currency that a job's meteors are; jobs that cannot be played use the common one.</summary>
    public static CurrencyType GetCurrencyTypeByJobType(Job_Type jobType)
    {
        // Samurai, 3, becomes 5 and stays; Mage, 2, becomes 4, which ShownJob refuses, so the
        // common meteor is returned.
        var type = (CurrencyType)((int)jobType + FirstJobMeteor);
        return ShownJob(type) is null ? CurrencyType.CommonMeteor : type;
    }

    private static Job_Type? ShownJob(CurrencyType type) => (Job_Type)((int)type - FirstJobMeteor) switch
    {
        var job and (Job_Type.Warrior or Job_Type.Samurai or Job_Type.Paladin or Job_Type.Necromancer
            or Job_Type.Elementalist or Job_Type.Alchemist) => job,
        _ => null,
    };

    /// <summary>
    /// The Necromancer's key breaks the pattern of the others. Empty means that no shown job stands
    /// behind the currency.
    /// </summary>
    private static string JobMeteorKey(CurrencyType type) => ShownJob(type) switch
    {
        null => "",
        Job_Type.Necromancer => "UINectMeteor",
        var job => $"UI{job}Meteor",
    };

    /// <summary>
    /// An empty key stays empty, so that an ending is never looked up alone.
    /// </summary>
    private static string DescriptionKey(CurrencyType type, string ending) => type switch
    {
        CurrencyType.CommonMeteor => "UIOmnipotentMeteor" + ending,
        CurrencyType.DarkMeteor => "UIStarCoreUse" + ending,
        CurrencyType.SkinStamps => "UISkinStamp" + ending,
        _ when JobMeteorKey(type) is { Length: > 0 } key => key + ending,
        _ => "",
    };

    private static string Localized(string key) => LocalizationManager.Instance.GetString(key);
}
