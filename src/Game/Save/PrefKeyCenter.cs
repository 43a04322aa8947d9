/*
 * Names the slots of the preference store that hold the account, the runs, settings and one-time
 * marks. JobDataIO builds a run's key from a prefix and, for a checkpoint, a suffix; DataCenter
 * then keeps the record as text under it. ReadAllPrefKey gathers the keys for a backup, and
 * RefreshAllPrefKey writes such a list back. A key spelled differently no longer finds what was
 * stored before, and a new one travels with a backup only once it is added to that gathering.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>The keys of the preference store, and the list of those that a backup carries. Their spelling is fixed.</summary>
public static partial class PrefKeyCenter
{
    /// <summary>
    /// A restore checks this record as an account: a text of only spaces refuses the whole list
    /// here, while for a run it passes.
    /// </summary>
    public const string KeyAccount = "accountData_AndroidTest_201912";
    /// <summary>
    /// JobKey appends the job type; a restore checks every key that begins with this as a run.
    /// </summary>
    public const string KeyRolePre = "AndroidTest_201912_Hero_";
    /// <summary>
    /// Begins with KeyRolePre, so a restore checks it as a run, but BelongsUnder accepts any hero
    /// in it.
    /// </summary>
    public const string KeyChallengePre = "AndroidTest_201912_Hero_Chanllenge";
    public const string KeyFlipPre = "AndroidTest_201912_Hero_FlipMode";
    /// <summary>
    /// Follows the slot's key without a separator, as in
    /// AndroidTest_201912_Hero_ChanllengemapStart.
    /// </summary>
    public const string KeyMapStart = "mapStart";
    public const string KeyBeforeBattle = "_BeforeBatlle";
    public const string KeyLanguage = LocalizationManager.LanguageKey;
    public const string KeyUserIdOrPhoneNum = "CloudKeyAccountName";
    public const string KeyDayGetSignCodeNum = "CloudGetSignCodeNum";
    /// <summary>
    /// A restore sets this to 0 before it writes its list, so a list without it leaves 0.
    /// </summary>
    public const string KeyDayOnLineTime = "TotalOnlineTime";
    public const string KeyHasShowAntiRuleForShop = "HasShowAntiRuleForShop";
    public const string KeyVkrCheckAchRepeat = "VkrCheckAchRepeat";
    public const string KeyPavCompensateDarkMeteor2 = "PavCompensateDarkMeteor2";
    public const string KeyPavCompensateFor14loadingBug = "PavCompensateFor14loadingBug";
    public const string KeyPavGiveStartMeteor = "PavGiveStartMeteor";
    public const string KeyCompensateForFirstNecromancer = "PavCopensateForFirstNecromancer";
    public const string KeyDeckTest = "DeckTestKey";
    public const string KEY2SAVE = "ARCHIVE_BattleDataCenter";
    public const string KeyIsShowCampsiteRoadTip = "IsHasShowCampsiteRoadTip";
    public const string KeyIsShowCampsiteTalentTip = "IsHasShowCampsiteTalentTip";
    public const string KeyIsShowBattleScenePlayerCardTip = "IsHasShowBattleScenePlayerCardTip";
    public const string KeyIsShowBattleSceneMonsterCardTip = "IsHasShowBattleSceneMonsterCardTip";
    public const string KeyIsShowBattleScenePlayerInfoTip = "IsHasShowBattleScenePlayerInfoTip";
    public const string KeyIsShowJobWarriorTip = "IsShowJobWarriorTip";
    public const string KeyIsShowJobSamuralTip = "IsShowJobSamuralTip";
    public const string KeyIsShowJobPaladinTip = "IsShowJobPaladinTip";
    public const string KeyIsShowJobAlchemistTip = "IsShowJobAlchemistTip";
    public const string KeyIsShowJobNecromancerTip = "IsShowJobNecromancerTip";
    public const string KeyIsShowJobNecromancerExploreTip = "IsShowJobNecromancerExploreTip";
    /// <summary>
    /// TipKeys lists this one last, so the order of declaration is not the order in a backup.
    /// </summary>
    public const string KeyIsShowJobElementalistTip = "IsShowJobElementalistTip";
    public const string KeyIsShowJobElementalistGuideElement = "IsShowJobElementalistGuideElement";
    public const string KeyIsShowJobElementalistGuideTransform = "IsShowJobElementalistGuideTransform";
    public const string KeyIsShowJobElementalistGuideAffusion = "IsShowJobElementalistGuideAffusion";
    public const string KeyIsShowAdventureGuideWindow = "IsShowAdventureGuideWindow";
    public const string KeyBattleSpeed = "battle_Speed";
    /// <summary>
    /// Keeps its old value when RefreshUploadTime gets no network time.
    /// </summary>
    public const string KeyLastUploadTime = "PavUploadCloudTime";
    public const string KeyCdkHasQuery = "PavCDKHasSuccessQuery";

    /// <summary>The marks of the one-time tips, in the order in which a backup lists them.</summary>
    public static IReadOnlyList<string> TipKeys { get; } =
    [
        KeyIsShowCampsiteRoadTip,
        KeyIsShowCampsiteTalentTip,
        KeyIsShowBattleScenePlayerCardTip,
        KeyIsShowBattleSceneMonsterCardTip,
        KeyIsShowBattleScenePlayerInfoTip,
        KeyIsShowJobWarriorTip,
        KeyIsShowJobSamuralTip,
        KeyIsShowJobPaladinTip,
        KeyIsShowJobAlchemistTip,
        KeyIsShowJobNecromancerTip,
        KeyIsShowJobNecromancerExploreTip,
        KeyIsShowJobElementalistGuideElement,
        KeyIsShowJobElementalistGuideTransform,
        KeyIsShowJobElementalistGuideAffusion,
        KeyIsShowAdventureGuideWindow,
        KeyIsShowJobElementalistTip,
    ];
}
