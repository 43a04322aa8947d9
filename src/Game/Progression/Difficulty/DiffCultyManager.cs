namespace Dusmere.Difficulty;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>
/// The rules of every difficulty level. Each level is the row before it plus the effects of its own row. Challenge and
/// flip mode always play by level 0.
/// </summary>
public sealed partial class DiffCultyManager : Singleton<DiffCultyManager>
{
    private readonly Dictionary<string, GameDiffEffect> _effects = [];
    private readonly Dictionary<int, GameDiffCulty> _allDiffCulties = [];

    public DiffCultyManager()
    {
        RuleTable.Fill(_effects);
        _allDiffCulties.Add(0, new GameDiffCulty());
    }

    /// <summary>Builds the levels from the loaded table.</summary>
    public void Init()
    {
        var previous = _allDiffCulties[0];
        foreach (var row in ConfigureManager.Instance.GetAllGameDifficulties().Values)
        {
            previous = previous.Copy();
            previous.Diff = row.level;
            ProcessDifficulty(previous, row);

            // Level 0 is always the built-in one, and of repeated levels the first counts.
            _allDiffCulties.TryAdd(row.level, previous);
        }
    }

    public GameDiffCulty? GetGameDifficulty(int difficultyLevel) =>
        _allDiffCulties.GetValueOrDefault(DataCenter.Instance.IsNorMalMode() ? difficultyLevel : 0);

    /// <summary>The boss whose defeat ends a broken-heart run of the current hero's level; -1 when there is none.</summary>
    public int GetFinalBossId()
    {
        int level = GetGameDifficulty(PlayerData.Instance.heroData?.difficulty ?? 0)?.Diff ?? 0;
        string? bosses = level == 0
            ? ConfigureManager.Instance.defaultConfig.BrokenHeartModeKeyBossId
            : ConfigureManager.Instance.GetGameDifficulty(level)?.BrokenHeartModeKeyBossId;
        return bosses.ToIntList(';') is [var first, ..] ? first : -1;
    }

    /// <summary>The item that a reward cell names for a job; of several the last, 0 without any.</summary>
    public int GetRewardId(string? str, int job) => str.ToParaList(';')
        .Select(entry => entry.ToIntList('-'))
        .LastOrDefault(pair => pair.Count == 2 && pair[0] == job)?[1] ?? 0;

    /// <summary>Pays the job for its first pass of a level.</summary>
    public void GetDiffReward(JobData job, int diffLv)
    {
        var account = AccountDataManager.Instance;
        job.GetRewardDifficulty.Add(diffLv);
        JobDataIO.SaveProgress(job);
        if (RewardItem(job, diffLv) is var item and not 0)
        {
            account.AddItem(item);
            account.AccountData.itemHistory.Add(item);
        }

        account.SaveAccountData();
    }

    /// <summary>Whether the job was paid for the level. Owning the reward counts, and is then noted and saved.</summary>
    public bool IsGetDiffReward(JobData job, int diffLv)
    {
        if (!job.GetRewardDifficulty.Contains(diffLv)
            && AccountDataExtern.GetAllItemHistory(AccountDataManager.Instance.AccountData).Contains(RewardItem(job, diffLv)))
        {
            job.GetRewardDifficulty.Add(diffLv);
            JobDataIO.SaveProgress(job);
        }

        return job.GetRewardDifficulty.Contains(diffLv);
    }

    /// <summary>The cell that names each job's reward for its first pass of a level.</summary>
    internal static string? PassRewardCell(int level) => level == 0
        ? ConfigureManager.Instance.defaultConfig.Diff0PassReward
        : ConfigureManager.Instance.GetGameDifficulty(level)?.PassRewardItemId;

    private int RewardItem(JobData job, int diffLv) => GetRewardId(PassRewardCell(diffLv), job.jobType);

    private void ProcessDifficulty(GameDiffCulty diff, GameDifficulty row)
    {
        foreach (string entry in row.effect.ToParaList('|'))
        {
            var fields = entry.ToParaList(';');
            string key = fields.FirstOrDefault("");
            if (_effects.TryGetValue(key, out var effect))
            {
                effect.ProcessDifficulty(diff, fields);
            }
            else
            {
                Debug.LogErrorFormat("not found the game difficulty effect [{0}]", key);
            }
        }
    }
}
