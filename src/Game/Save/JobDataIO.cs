namespace Dusmere.Game;

using System.Globalization;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>
/// Saves and reads the run of each job with its two checkpoints. While challenge or flip mode is current, all keys lead
/// to that mode's one slot.
/// </summary>
public static class JobDataIO
{
    public static string GetJobRoleSaveKey(Job_Type type, GameMode mode) => (mode, DataCenter.Instance.NowGameMode) switch
    {
        (GameMode.ChallengeMode, _) or (_, GameMode.ChallengeMode) => PrefKeyCenter.KeyChallengePre,
        (GameMode.FlipMode, _) or (_, GameMode.FlipMode) => PrefKeyCenter.KeyFlipPre,
        _ => JobKey(type),
    };

    public static string GetSaveKey(JobData role, GameMode mode) => GetJobRoleSaveKey((Job_Type)role.jobType, mode);

    public static string GetJobRoleMapStartKey(Job_Type type) =>
        GetJobRoleSaveKey(type, GameMode.NormalMode) + PrefKeyCenter.KeyMapStart;

    public static string GetJobRoleBeforeBattleKey(Job_Type type) =>
        GetJobRoleSaveKey(type, GameMode.NormalMode) + PrefKeyCenter.KeyBeforeBattle;

    public static void Save(JobData? role, GameMode mode)
    {
        Debug.Log("存档:保存当前运行存档!");
        if (role is not null)
        {
            RunSave.Store(GetSaveKey(role, mode), role);
        }
    }

    /// <summary>
    /// Saves a change of lasting progress where its record belongs: a reward for a job, paid while challenge or flip mode is
    /// current, must not land in that mode's slot.
    /// </summary>
    public static void SaveProgress(JobData role)
    {
        if (!DataCenter.Instance.IsNorMalMode() && role == AccountDataManager.Instance.GetJob(role.jobType))
        {
            SaveInChallenge(role);
        }
        else
        {
            Save(role, GameMode.NormalMode);
        }
    }

    /// <summary>Writes the job's own run, whatever mode is current.</summary>
    public static void SaveInChallenge(JobData? role)
    {
        if (role is not null)
        {
            DataCenter.Instance.SaveData(JobKey((Job_Type)role.jobType), role);
        }
    }

    public static JobData? ReadJobData(Job_Type type)
    {
        Debug.Log("存档:读取当前运行存档!~");
        return DataCenter.Instance.ReadData<JobData>(GetJobRoleSaveKey(type, GameMode.NormalMode));
    }

    public static void SaveMapStart(JobData? role)
    {
        Debug.Log("存档:保存地图开始存档!");
        if (role?._hero is { } hero)
        {
            DataCenter.Instance.SaveData(GetJobRoleMapStartKey((Job_Type)hero.job), role);
        }
    }

    /// <summary>None also for a damaged one, which is set aside.</summary>
    public static JobData? ReadJobDataMapStart(Job_Type type)
    {
        Debug.Log("存档:读取地图开始存档!");
        return ReadCheckpoint(GetJobRoleMapStartKey(type));
    }

    public static void SaveBeforeBattle(JobData? role)
    {
        if (role?._hero is { } hero)
        {
            Debug.Log("存档: SaveBeforeBattle " + hero.hp.ToString(CultureInfo.InvariantCulture));
            DataCenter.Instance.SaveData(GetJobRoleBeforeBattleKey((Job_Type)hero.job), role);
        }
    }

    /// <summary>None also for a damaged one, which is set aside.</summary>
    public static JobData? ReadJobDataBeforeBattle(Job_Type type) => ReadCheckpoint(GetJobRoleBeforeBattleKey(type));

    internal static string JobKey(Job_Type type) => PrefKeyCenter.KeyRolePre + type;

    private static JobData? ReadCheckpoint(string key) => DataCenter.Instance.ReadOrSetAside<JobData>(key, SaveNotice.Checkpoint);
}
