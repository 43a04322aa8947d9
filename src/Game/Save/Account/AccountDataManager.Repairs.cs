/*
 * Converts old account data and grants what was earned but not received, at two moments: CheckData
 * ends the loading, and CheckJobdata runs later from the menu. Repairs are kept from repeating by
 * marks in the account, by the item history or by emptying the old data. HasRefreshItemIncrence
 * differs from the other marks: GrantPassRewards lowers it to 0 as a signal within one
 * CheckJobdata pass, which then raises it again. Several steps change only memory and rely on a
 * save by their caller.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Data;
using Dusmere.Difficulty;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>Brings accounts of earlier releases up to date. Every repair may run again: each tests what is there already.</summary>
public sealed partial class AccountDataManager
{
    /// <summary>
    /// An account with this item in its history is given both parts below, once.
    /// </summary>
    private const int SkinItem = 1011001;

    private static readonly int[] SkinItemParts = [1011002, 1011003];

    private static readonly Job_Type[] FirstJobs = [Job_Type.Warrior, Job_Type.Paladin, Job_Type.Samurai, Job_Type.Necromancer];

    /// <summary>Run each time the main menu closes.</summary>
    public void CheckJobdata()
    {
        foreach (var job in FirstJobs)
        {
            if (GetJob(job) is { } run)
            {
                GrantPassRewards(run);
            }
        }

        // Raised only after the loop: once one job has lowered it, the jobs after it in FirstJobs
        // see 0 as well and are stored too.
        AccountData.HasRefreshItemIncrence = 1;
        AccountData.CheckChallengeReward = 1;
        foreach (int id in AccountDataExtern.GetAllItemHistory(AccountData))
        {
            if (Tables.GetItems().GetValueOrDefault(id)?.function == "JobUnlock")
            {
                // The item exists just for this call and enters neither the item list nor the
                // history. Apply logs an exception instead of passing it on, so one failing item
                // does not stop the rest.
                Apply(new QellData.Item { Id = id, Num = 1 });
            }
        }

        PayFirstPasses();
        OpenOwnedUnlockItems();
        if (AccountData.HasCheckTalentEqualId == 0)
        {
            foreach (var talent in Tables.GetAllTalentConfig().Values)
            {
                if (GetJob(talent.jobtype) is { } run)
                {
                    // Nothing reads a result, so despite its name this is not a test here.
                    JobDataExtern.IsUnlockThisTalent(run, talent.ID);
                }
            }

            AccountData.HasCheckTalentEqualId = 1;
        }

        SaveAccountData();
    }

    /// <summary>The highest difficulty among the completed achievements for passing one, of a job or of all; -1 without any.</summary>
    internal int HighestAchievedDifficulty(int? job = null)
    {
        // Starts below 0 so that a passed difficulty 0 can be told from no pass at all.
        int highest = -1;
        foreach (var entry in AccountData._achive?.completeArchivelist ?? [])
        {
            // The condition of a row is its job. Without a job argument the row is compared with
            // itself and always fits; with job 2, just rows of condition 2 count.
            if (entry.type == (int)ArchieveType.JobPassDiff && Tables.GetAchive(entry.id) is { } row
                && (job ?? row.condition) == row.condition)
            {
                highest = int.Max(highest, row.value);
            }
        }

        return highest;
    }

    /// <summary>The last step of loading, at every start.</summary>
    private void CheckData()
    {
        var account = AccountData;
        // Moves the old key list into the single counter: entries of 2 and 3 add 5. The sum has to
        // be taken before the list is cleared, and the empty list makes the next start add
        // nothing.
        int oldKeys = account.Keys.Sum(key => key.keyNum);
        account.Keys.Clear();
        if (oldKeys > 0)
        {
            AddKey(oldKeys);
            SaveAccountData();
        }

        var owned = AccountDataExtern.GetAllItemHistory(account);
        if (account.HasCheckSkinItem == 0)
        {
            // Set whether or not the item is owned, so an account that gets it later is not given
            // the parts by this repair.
            account.HasCheckSkinItem = 1;
            foreach (int part in owned.Contains(SkinItem) ? SkinItemParts : [])
            {
                AddItem(part);
                account.boxGetItemHistory.Add(part);
            }

            SaveAccountData();
        }

        if (GetJob(Job_Type.Elementalist) is { } elementalist)
        {
            JobDataIncrement.CheckElementAffix(elementalist);
        }

        // Comes last because it reads the owned items and unlocked jobs that the steps before may
        // have changed.
        CheckCardBook();
    }

    private void GrantPassRewards(JobData run)
    {
        // The run offers less than the job's achievements prove. Without an achievement the right
        // side is -1, which no level of 0 or more falls below.
        if (run.curCouldChoseMaxDifficultyLv < HighestAchievedDifficulty(run.jobType))
        {
            AccountData.HasRefreshItemIncrence = 0;
        }

        foreach (int difficulty in run.PassDiffuculty)
        {
            // A level without a reward for this job has id 0.
            int id = JobDataExtern.GetDiffRewardId(run, difficulty);
            // The item history decides, not the items held, so a reward that has been used up is
            // not granted again. The id is entered below even if AddItem finds the item already
            // there.
            if (id != 0 && !AccountData.itemHistory.Contains(id))
            {
                run.GetRewardDifficulty.Add(difficulty);
                JobDataIO.SaveProgress(run);
                AddItem(id);
                AccountData.itemHistory.Add(id);
                SaveAccountData();
            }
        }

        if (AccountData.HasRefreshItemIncrence == 0)
        {
            Debug.Log("刷新" + JobDataRes.GetName(run) + "增益道具效果");
            JobDataIO.SaveProgress(run);
        }
    }

    /// <summary>Star dust for difficulties that were passed before such a pass was paid.</summary>
    private void PayFirstPasses()
    {
        // Without an achievement the list is left alone, zeros included.
        int highest = HighestAchievedDifficulty();
        if (highest < 0)
        {
            return;
        }

        var rewards = AccountData.scoreDifficultyRewards;
        // Stops before the highest difficulty itself. With highest 3 and rewards 40, 0, 0, 0,
        // slots 1 and 2 are paid, and slot 3 is dropped by the removal below.
        for (int i = 0; i < highest && i < rewards.Count; i++)
        {
            if (rewards[i] == 0)
            {
                // Adding i to the first member needs the score types of the following difficulties
                // to have consecutive values. Storing the amount also marks the slot as paid.
                rewards[i] = (int)ScoreManager.Instance.DiffPowerScore(ScoreType.FirstPassDifficulty0 + i);
                AccountDataExtern.AddStarDust(AccountData, rewards[i], needFresh: true);
            }
        }

        rewards.RemoveAll(reward => reward == 0);
        SaveAccountData();
    }

    private void OpenOwnedUnlockItems()
    {
        // At least difficulty 0 is read, even if the setting is 0 or less. A cell such as
        // "1-500;2-501" gives the ids 500 and 501; pieces that are not a pair are dropped.
        var rewardIds = Enumerable.Range(0, int.Max(1, Tables.defaultConfig.OpenDifficultyNum))
            .Select(DiffCultyManager.PassRewardCell)
            .SelectMany(text => text.ToParaList(';'))
            .Select(pair => pair.ToIntList('-'))
            .Where(pair => pair.Count == 2)
            .Select(pair => pair[1]);
        var owned = AccountDataExtern.GetAllItemHistory(AccountData).ToHashSet();
        foreach (int id in rewardIds)
        {
            // The "or" belongs to the pattern, so both functions stand under the two tests before
            // it. LootByItemId is read afresh each time, so an id named by several cells is added
            // once. Its cards enter the book when CheckCardBook next runs.
            if (owned.Contains(id) && !AccountData.LootByItemId.Contains(id)
                && Tables.GetItem(id)?.function is "UnlockCard" or "UnlockRune")
            {
                AccountData.LootByItemId.Add(id);
            }
        }
    }
}
