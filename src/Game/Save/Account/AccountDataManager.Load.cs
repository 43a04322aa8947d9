/*
 * Loads the account, one run for each job row and the two mode slots, then hands over to
 * CheckData. The account comes first because the later steps read and change it. The runs must be
 * in place before the current job is checked and before CheckData, which asks for runs and
 * unlocked jobs.
 */
namespace Dusmere.Game;

using Dusmere.Analytics;
using Dusmere.Data;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>Start-up. Every record stands for itself: a damaged one is set aside and begun anew, the others load.</summary>
public sealed partial class AccountDataManager
{
    public void Init()
    {
        var data = DataCenter.Instance;
        if (data.ReadOrSetAside<AccountData>(PrefKeyCenter.KeyAccount, SaveNotice.Account) is { } stored)
        {
            AccountData = stored;
        }
        else
        {
            AccountData = AccountDataExtern.CreateNewAccout();
            data.SaveData(PrefKeyCenter.KeyAccount, AccountData);
        }

        foreach (var row in Tables.GetAllJob().Values)
        {
            LoadRun(row);
        }

        ChallengeJob = data.ReadOrSetAside<JobData>(PrefKeyCenter.KeyChallengePre, SaveNotice.Record("UISaveOfChallenge"));
        FlipModeJob = data.ReadOrSetAside<JobData>(PrefKeyCenter.KeyFlipPre, SaveNotice.Record("UISaveOfFlip"));
        // A stored job number may have no run; falling back to the warrior keeps later lookups of
        // the current job from finding nothing.
        if (GetJob(AccountData.currentJob) is null)
        {
            AccountData.currentJob = (int)Job_Type.Warrior;
        }

        // There are no videos on a desktop: what they would pay for is simply given.
        AccountDataExtern.OpenPassAdIncrement(AccountData);
        EventCenter.instance.AddListener<StatEventKillMonster>(OnStatEventKillMonster);
        CheckData();
    }

    /// <summary>
    /// Replaces any run that the job has in memory and does not store the new one.
    /// </summary>
    public JobData CreateJob(Job_Type jobType) => roles[jobType] = JobDataExtern.CreateJobData(jobType);

    /// <summary>
    /// Loaded and new runs both pass JobDataChapter.CheckData. The callback picks the notice: the
    /// tale notice when RunDamage.EndTale reports true, otherwise none. A loaded run starts with 0
    /// stars, whatever number was stored.
    /// </summary>
    private void LoadRun(Job row)
    {
        var jobType = (Job_Type)row.id;
        var stored = DataCenter.Instance.ReadOrSetAside<JobData>(
            JobDataIO.JobKey(jobType),
            SaveNotice.Record(row.name),
            run => RunDamage.EndTale(run) ? SaveNotice.Tale(row.name) : null);
        if (stored is { } run)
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
}
