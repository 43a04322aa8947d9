namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>
/// Holds the player's account and the run of every job while the program runs. All changes go through here; they reach
/// the store with <see cref="SaveAccountData"/>.
/// </summary>
public sealed partial class AccountDataManager : Singleton<AccountDataManager>
{
    private AccountData? accountData;

    public AccountData AccountData
    {
        get => accountData ?? throw new InvalidOperationException("The account is used before it is loaded.");
        set
        {
            accountData = value;
            IndexLists();
        }
    }

    public bool IsLoaded => accountData is not null;

    /// <summary>The normal run of each job.</summary>
    public Dictionary<Job_Type, JobData> roles { get; } = [];

    public JobData? ChallengeJob { get; set; }

    public JobData? FlipModeJob { get; set; }

    /// <summary>The run that the current mode plays; setting it selects its job.</summary>
    public JobData? CurrentJob
    {
        get => DataCenter.Instance.NowGameMode switch
        {
            GameMode.ChallengeMode => ChallengeJob,
            GameMode.FlipMode => FlipModeJob,
            _ => GetJob(AccountData.currentJob),
        };
        set => AccountData.currentJob = value?.jobType ?? AccountData.currentJob;
    }

    private static ConfigureManager Tables => ConfigureManager.Instance;

    public JobData? GetJob(Job_Type jobType) => roles.GetValueOrDefault(jobType);

    public JobData? GetJob(int jobType) => GetJob((Job_Type)jobType);

    public JobData? GetJob(Job row) => GetJob(row.id);

    public bool IsHasAccountData() => DataCenter.Instance.HasData(PrefKeyCenter.KeyAccount);

    public void SaveAccountData() => DataCenter.Instance.SaveData(PrefKeyCenter.KeyAccount, AccountData);
}
