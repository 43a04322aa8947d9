namespace Dusmere.Game;

using System;
using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>Start-up. Every record stands for itself: a damaged one is set aside and begun anew, the others load.</summary>
public sealed partial class AccountDataManager
{
    public void Init()
    {
        if (ReadOrSetAside<AccountData>(PrefKeyCenter.KeyAccount) is { } stored)
        {
            AccountData = stored;
        }
        else
        {
            AccountData = AccountDataExtern.CreateNewAccout();
            DataCenter.Instance.SaveData(PrefKeyCenter.KeyAccount, AccountData);
        }

        foreach (int jobType in Tables.GetAllJob().Keys)
        {
            LoadRun((Job_Type)jobType);
        }

        ChallengeJob = ReadRun(PrefKeyCenter.KeyChallengePre);
        FlipModeJob = ReadRun(PrefKeyCenter.KeyFlipPre);
        if (AccountData.currentJob == 0)
        {
            AccountData.currentJob = (int)Job_Type.Warrior;
        }

        // There are no videos on a desktop: what they would pay for is simply given.
        AccountDataExtern.OpenPassAdIncrement(AccountData);
        EventCenter.instance.AddListener<StatEventKillMonster>(OnStatEventKillMonster);
        CheckData();
    }

    public JobData CreateJob(Job_Type jobType) => roles[jobType] = JobDataExtern.CreateJobData(jobType);

    private void LoadRun(Job_Type jobType)
    {
        if (ReadRun(JobDataIO.GetJobRoleSaveKey(jobType, GameMode.NormalMode)) is { } run)
        {
            roles[jobType] = run;
            JobDataChapter.CheckData(run);
            run.jobStars = 0;
        }
        else
        {
            JobDataChapter.CheckData(CreateJob(jobType));
        }
    }

    /// <summary>A run without a hero is no run: a blank text decodes to one.</summary>
    private static JobData? ReadRun(string key) => ReadOrSetAside<JobData>(key) is { _hero: not null } run ? run : null;

    private static T? ReadOrSetAside<T>(string key) where T : class, IMessage, new()
    {
        string text = Preferences.Current.GetString(key);
        if (string.IsNullOrWhiteSpace(text))
        {
            return null;
        }

        try
        {
            return DataCenter.Deserize<T>(text);
        }
        catch (Exception error) when (error is FormatException or WireException)
        {
            int copy = 1;
            while (Preferences.Current.Has(key + "_Damaged" + copy))
            {
                copy++;
            }

            // The key goes with its text: else a slot that nothing writes anew would be set aside at every start.
            Preferences.Current.SetString(key + "_Damaged" + copy, text);
            Preferences.Current.Delete(key);
            Debug.LogErrorFormat("The record {0} cannot be read and was set aside: {1}", key, error.Message);
            SaveNotices.Instance.Add(SaveNotices.RecordSetAside);
            return null;
        }
    }
}
