namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>
/// The account's achievements. Each has one entry that lies in exactly one of three lists: in progress, completed, or
/// failed in this run. In challenge and flip mode nothing progresses or completes.
/// </summary>
public sealed partial class AchievementManager : Singleton<AchievementManager>
{
    /// <summary>The lists of the loaded account; none before it is loaded.</summary>
    public AchiveList? achiveList => Account.IsLoaded ? Account.AccountData._achive ??= new AchiveList() : null;

    private static AccountDataManager Account => AccountDataManager.Instance;

    private AchiveList Lists => achiveList ?? throw new InvalidOperationException("The account is used before it is loaded.");

    public void Init()
    {
        CheckRepeat();
        Subscribe();
    }

    /// <summary>Brings the lists in line with the table; the next save of the account stores them.</summary>
    public void CheckRepeat()
    {
        var rows = ConfigureManager.Instance.GetAchieveConfig().Values.SelectMany(kind => kind.Values).ToList();
        if (rows.Count == 0)
        {
            // A table that failed to load must not cost anyone's progress.
            return;
        }

        var known = rows.Select(row => (row.type, row.ID)).ToHashSet();
        var hand = Known(Lists.archiveHand);
        var complete = Known(Lists.completeArchivelist).FindAll(entry => entry.isGetStarDust is 0 or 1);
        var failed = Known(Lists.FailArchivelist);

        var seen = new HashSet<int>();
        Refill(Lists.completeArchivelist, complete.OrderByDescending(entry => entry.isGetStarDust), seen);
        Refill(Lists.FailArchivelist, failed, seen);
        var fresh = rows.Select(row => new AchiveData { id = row.ID, type = row.type });
        Refill(Lists.archiveHand, hand.Concat(fresh), seen);

        List<AchiveData> Known(List<AchiveData> list) => [.. list.Where(entry => known.Contains((entry.type, entry.id)))];
    }

    public List<AchiveData> GetUnComplete() => Lists.archiveHand;

    public List<AchiveData> GetComplete() => Lists.completeArchivelist;

    public List<AchiveData> GetFail() => Lists.FailArchivelist;

    /// <summary>The rows of a kind, or those with one condition; -1 stands for any.</summary>
    public IEnumerable<Achievement> GetTypeArchive(ArchieveType type, int condition) =>
        ConfigureManager.Instance.GetAchieveConfig().TryGetValue((int)type, out var rows)
            ? rows.Values.Where(row => condition == -1 || row.condition == condition)
            : [];

    public IEnumerable<AchiveData> GetArchiveData(Achievement config) => Lists.archiveHand.Where(entry => entry.id == config.ID);

    public void CompleteArchive(AchiveData data)
    {
        if (!DataCenter.Instance.IsNorMalMode())
        {
            return;
        }

        Lists.archiveHand.Remove(data);
        Lists.completeArchivelist.Add(data);
        Save();
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnGetArchive, data);
        EventCenter.instance.Raise(new UIEventAchievementCompleted(data));
        EventCenter.instance.Raise(new CampsiteUiEventRefreshRedPoint());
        Debug.LogFormat("成就完成！ {0}", data.id);
    }

    public void CompleteArchive(int archiveID)
    {
        if (Lists.archiveHand.Find(entry => entry.id == archiveID) is { } data)
        {
            CompleteArchive(data);
        }
    }

    public void CompleteArchive(Achievement ar)
    {
        CompleteArchive(ar.ID);
        Save();
    }

    /// <summary>Failures count in every mode; the next run gives another try.</summary>
    public void FailArchive(AchiveData data)
    {
        Debug.LogFormat("成就失败！ {0}", data.id);
        Lists.archiveHand.Remove(data);
        Lists.FailArchivelist.Add(data);
        Save();
    }

    public void PushArchiveComplete(ArchieveType type, int conditon) => InProgress(type, conditon).ForEach(CompleteArchive);

    public void PushArchiveFail(ArchieveType type, int conditon) => InProgress(type, conditon).ForEach(FailArchive);

    public void UnCompleteArchive(AchiveData data)
    {
        Lists.archiveHand.Add(data);
        Lists.completeArchivelist.Remove(data);
        Save();
    }

    /// <summary>Whether a reward waits that the player can see.</summary>
    public bool HasRewardToTake() =>
        GetComplete().Exists(static data => data.isGetStarDust == 0 && AchiveExtern.GetConfig(data) is { isNeedShow: not 0 });

    /// <summary>Puts those nearest to their target first, in the stored list too: the older windows show its order.</summary>
    public void SortUnComplete()
    {
        var hand = GetUnComplete();
        Refill(hand, [.. hand.OrderByDescending(AchiveExtern.GetProgressFill)], []);
    }

    /// <summary>What the player is shown: rewards to take, then those in progress, the failed and the paid ones, each by id.</summary>
    public List<AchiveData> AchieveItemSort()
    {
        var complete = GetComplete().ToLookup(static entry => entry.isGetStarDust != 0);
        IEnumerable<AchiveData>[] groups = [complete[false], GetUnComplete(), GetFail(), complete[true]];
        return [.. groups.SelectMany(static group => group.OrderBy(static entry => entry.id))
            .Where(static entry => AchiveExtern.GetConfig(entry) is { isNeedShow: 1 })];
    }

    /// <summary>Pays an achievement that is complete and not yet paid; false for any other.</summary>
    public bool TryClaim(AchiveData data)
    {
        bool isDue = data.isGetStarDust == 0 && AchiveExtern.IsComplete(data);
        if (isDue)
        {
            GetAward(data);
        }

        return isDue;
    }

    /// <summary>The monument's first visit on this device repairs the lists once more.</summary>
    public void CheckRepeatOnce()
    {
        if (!Preferences.Current.Has(PrefKeyCenter.KeyVkrCheckAchRepeat))
        {
            CheckRepeat();
            Preferences.Current.SetString(PrefKeyCenter.KeyVkrCheckAchRepeat, "true");
        }
    }

    /// <summary>Pays the reward, once; the screens offer it for a completed achievement.</summary>
    public void GetAward(AchiveData data)
    {
        if (data.isGetStarDust == 1 || AchiveExtern.GetConfig(data) is not { } row)
        {
            return;
        }

        AccountDataExtern.AddCommonMeteor(Account.AccountData, row.starCoin);
        AccountDataExtern.AddDarkMeteor(Account.AccountData, row.darkMeteor);
        data.isGetStarDust = 1;
        Save();
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnGetAwardOfArchiveMent, data);
        EventCenter.instance.Raise(new CampsiteUiEventRefreshRedPoint());
    }

    public void Save() => Account.SaveAccountData();

    private static void Refill(List<AchiveData> list, IEnumerable<AchiveData> entries, HashSet<int> seen)
    {
        list.Clear();
        list.AddRange(entries.Where(entry => seen.Add(entry.id)));
    }

    private List<AchiveData> InProgress(ArchieveType type, int condition) =>
        [.. GetTypeArchive(type, condition).SelectMany(GetArchiveData)];
}
