/*
 * Builds the reports about play, taking their values from the run at the moment of construction,
 * so a report must be created while the state it describes still stands. AnalyticsRunParams enters
 * the common values first, and derived classes add their own through its second constructor or in
 * their bodies. Nothing here overrides Init, so these reports stay enabled and go out each time
 * they are raised, under the class name with the manager's "s" behind it.
 */
namespace Dusmere.Game;

using System.Globalization;

/// <summary>A report about the run in play; it begins with who plays, how far, how hard and in which mode.</summary>
public abstract class AnalyticsRunParams : AnalyticsParams
{
    /// <summary>
    /// The hero and the chapter may both be absent; their values then reach AddStringValue as null
    /// instead of stopping the report.
    /// </summary>
    protected AnalyticsRunParams()
    {
        var run = PlayerData.Instance;
        ParamsDict.AddStringValue(key_roleID, run.heroData?.job);
        ParamsDict.AddStringValue(key_roleLevel, run.currentChapter?.level);
        ParamsDict.AddStringValue(key_difficulty, run.heroData?.difficulty);
        ParamsDict.AddStringValue(key_gameMode, DataCenter.Instance.GetModeDes());
    }

    /// <summary>
    /// Chains to the constructor above, so the common values are already in the dictionary when the
    /// extra one is added.
    /// </summary>
    protected AnalyticsRunParams(string key, object value)
        : this() => ParamsDict.AddStringValue(key, value);
}

public sealed class AnalyticsParamsStartGuide : AnalyticsParams
{
    public AnalyticsParamsStartGuide() => Debug.Log("#GD#-1");
}

public sealed class AnalyticsParamsCompleteGuide : AnalyticsParams;

public sealed class AnalyticsParamsStoreComment : AnalyticsParams;

public sealed class AnalyticsParamsStartGame : AnalyticsParams
{
    /// <summary>
    /// Does not share the common constructor because its sources differ: the role comes from the
    /// job data, and roleLevel holds the hero's level, where the run reports put the chapter's.
    /// </summary>
    public AnalyticsParamsStartGame()
    {
        var run = PlayerData.Instance;
        ParamsDict.AddStringValue(key_roleID, run.JobData?.jobType);
        ParamsDict.AddStringValue(key_roleLevel, run.heroData?.level);
        ParamsDict.AddStringValue(key_difficulty, run.heroData?.difficulty);
        ParamsDict.AddStringValue(key_gameMode, DataCenter.Instance.GetModeDes());
    }
}

public sealed class AnalyticsParamsCompleteFloor : AnalyticsParams
{
    /// <summary>
    /// The chapter's level goes under chapterLevel here, not under roleLevel as in the run reports.
    /// </summary>
    public AnalyticsParamsCompleteFloor()
    {
        var run = PlayerData.Instance;
        ParamsDict.AddStringValue(key_roleID, run.heroData?.job);
        ParamsDict.AddStringValue(key_difficulty, run.heroData?.difficulty);
        ParamsDict.AddStringValue(key_gameMode, DataCenter.Instance.GetModeDes());
        ParamsDict.AddStringValue(key_chapterLevel, run.currentChapter?.level);
    }
}

public sealed class AnalyticsParamsBattleStart(int monsterID) : AnalyticsRunParams(key_monsterID, monsterID);

public sealed class AnalyticsParamsBattleLose(int monsterID) : AnalyticsRunParams(key_monsterID, monsterID);

public sealed class AnalyticsParamsBattleResurgence(int monsterID) : AnalyticsRunParams(key_monsterID, monsterID);

public sealed class AnalyticsParamsBattleWin : AnalyticsRunParams
{
    public AnalyticsParamsBattleWin(int monsterID, int cardID)
        : base(key_monsterID, monsterID) => ParamsDict.AddStringValue(key_cardID, cardID);
}

public sealed class AnalyticsParamsBattleCostHp : AnalyticsRunParams
{
    /// <summary>
    /// The loss is sent as a text in coarse steps: 57 becomes "50", the same as an exact 50, while
    /// 100 stays "100" and 101 becomes "Max".
    /// </summary>
    public AnalyticsParamsBattleCostHp(int monsterID, int dHp)
        : base(key_monsterID, monsterID) => ParamsDict.AddStringValue(key_hp, HpToString(dHp));

    /// <summary>Exact up to 50, then by tens, then "Max".</summary>
    public static string HpToString(int dHp) => dHp switch
    {
        <= 50 => dHp.ToString(CultureInfo.InvariantCulture),
        <= 100 => (dHp / 10 * 10).ToString(CultureInfo.InvariantCulture),
        _ => "Max",
    };
}

public sealed class AnalyticsParamsShopBuyCard(int cardID) : AnalyticsRunParams(key_cardID, cardID);

public sealed class AnalyticsParamsShopBuyItem(int itemID) : AnalyticsRunParams(key_itemID, itemID);

public sealed class AnalyticsParamsShopBuyMedicine(int medicineID) : AnalyticsRunParams(key_medicineID, medicineID);

public sealed class AnalyticsParamsCollectorSellCard(int cardID) : AnalyticsRunParams(key_cardID, cardID);

public sealed class AnalyticsParamsCollectorRecoverHp : AnalyticsRunParams;

public sealed class AnalyticsParamsCollectorAddBonus : AnalyticsRunParams;

public sealed class AnalyticsParamsSmelterUpgradeCard(int cardID) : AnalyticsRunParams(key_cardID, cardID);

public sealed class AnalyticsParamsUpgradeAward : AnalyticsRunParams
{
    /// <summary>
    /// A skipped award is sent with item -1, whatever itemID was passed, so it is not counted as a
    /// choice of that item.
    /// </summary>
    public AnalyticsParamsUpgradeAward(int itemID, bool isJump)
        : base(key_itemID, isJump ? -1 : itemID) => ParamsDict.AddStringValue(key_isJump, isJump);
}

public sealed class AnalyticsParamsUpgradeAwardSkill(int itemID) : AnalyticsRunParams(key_itemID, itemID);
