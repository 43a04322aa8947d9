namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Data;
using Dusmere.InAppPurchase;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Item = Dusmere.ProtoConfig.Item;

/// <summary>What the older windows of the heroes ask about one job, and do to it.</summary>
public sealed class HeroChoice(Job_Type type)
{
    private const int NoSkin = -1;
    private const string NoIcon = "-1";

    public Job_Type Type => type;

    public Job Row => Tables.GetJob(type)!;

    public JobData Record => Accounts.GetJob(type)!;

    public bool IsUnlocked => JobDataExtern.IsUnLock(Record);

    public bool IsComingSoon => !Row.IsOpenJob();

    public bool IsPlayable => IsUnlocked && !IsComingSoon;

    public bool IsAsleep => !IsUnlocked && !IsComingSoon;

    public bool HasRun => ChapterDataExtern.IsHasRuntimeData(JobDataChapter.GetChapter(Record, 1));

    /// <summary>None at the last one.</summary>
    public JobStarLevel? NextStar =>
        Record.jobStars < Tables.GetJobStarLevelMax() ? Tables.GetJobStarLevel((int)type, Record.jobStars + 1) : null;

    public bool CanRaiseStar => NextStar?.cost <= Accounts.GetStarDust();

    /// <summary>The item of the one costume that the job's row names.</summary>
    public int? SkinItem => Row.Skin.ToParaList('|').FirstOrDefault().ToParaList(';') is [_, var id, ..] ? id.ToInt() : null;

    public bool OwnsSkin => SkinItem is { } item && Accounts.AccountData.boxGetItemHistory.Contains(item);

    public static bool IsWarriorPassed => Accounts.GetJob(Job_Type.Warrior)?.curCouldChoseMaxDifficultyLv > 0;

    private static AccountDataManager Accounts => AccountDataManager.Instance;

    private static ConfigureManager Tables => ConfigureManager.Instance;

    public static bool HasthisItem(Item item) =>
        Accounts.AccountData.boxGetItemHistory.Contains(item.id) || Accounts.AccountData.itemHistory.Contains(item.id);

    /// <summary>The pictures and text keys by which the job shows its skills.</summary>
    public IEnumerable<(string? Icon, string? TextKey)> Skills() => Tables.GetPlayerConfig((int)type) is { } row
        ? new (string? Icon, string? TextKey)[]
        {
            (row.skillIcon_01, row.skillText_01), (row.skillIcon_02, row.skillText_02),
            (row.skillIcon_03, row.skillText_03), (row.skillIcon_04, row.skillText_04),
        }.Where(static skill => skill.Icon != NoIcon)
        : [];

    /// <summary>Those that the account owns first.</summary>
    public IEnumerable<Item> SurvivalSkills() =>
        (Tables.GetPlayerConfig((int)type)?.SurvivalSkills).ToIntList('|').Select(Tables.GetItem).OfType<Item>()
            .OrderByDescending(HasthisItem);

    /// <summary>A locked hero is bought in the shop, which takes its price.</summary>
    public void Unlock()
    {
        if (Row.isLock != 0)
        {
            ShopItemManager.Instance.BuyShopItem(Row.itemID, false);
        }
        else
        {
            JobDataExtern.RepairUnlock(Record);
        }
    }

    public void MakeCurrent()
    {
        if (IsPlayable)
        {
            Accounts.CurrentJob = Record;
        }

        Accounts.SaveAccountData();
    }

    /// <summary>Opens the next difficulty where an achievement tells that the highest open one has been passed.</summary>
    public void CatchUpDifficulty()
    {
        int open = Record.curCouldChoseMaxDifficultyLv;
        if (open < Tables.defaultConfig.OpenDifficultyNum - 1 && open == Accounts.HighestAchievedDifficulty((int)type))
        {
            Record.curCouldChoseMaxDifficultyLv++;
            JobDataIO.Save(Record, GameMode.NormalMode);
        }
    }

    public void Continue()
    {
        MakeCurrent();
        JobDataChapter.SetChapter(Record, 1);
        RunRoads.ContinueGame();
    }

    /// <summary>The cost is only what the account must hold: stars last no longer than the program runs.</summary>
    public void RaiseStar()
    {
        if (CanRaiseStar)
        {
            JobDataExtern.UpStar(Record);
            JobDataExtern.EquipStarSkills((int)type);
            Accounts.SaveAccountData();
            DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnJobStarChanged);
        }
    }

    /// <summary>Puts the costume on, or takes it off, without saving; false when it isn't owned.</summary>
    public bool ToggleSkin()
    {
        if (!OwnsSkin
            || Tables.GetSkinsByJob(type).Find(skin => skin.TryGetUnlockItemId(out int item) && item == SkinItem) is not { } costume)
        {
            return false;
        }

        Record.skinId = Record.skinId == costume.ID ? NoSkin : costume.ID;
        Debug.Log("#job skin : " + Record.skinId);
        return true;
    }
}
