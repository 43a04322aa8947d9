/*
 * Keeps an account's permanent bonuses as lists of records and hands out challenge rewards. Map
 * gains are merged by key, while card changes are appended as separate entries. The bonus methods
 * only alter the lists and leave saving to the caller; UseChallengeReward saves both the job and
 * the account. The job's list of granted ids stops a second grant and is also what GetSkinCardNum
 * counts.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>Permanent bonuses to maps and decks, and the rewards of challenge mode.</summary>
public static partial class AccountDataExtern
{
    internal static void AddBuildNum(List<MapdataBuildGain> gains, BuildingType buildType, int layer, int num)
    {
        // One entry per building type and layer: adding 2 and then 3 for the same pair leaves a
        // single entry of 5.
        if (FindGain(gains, buildType, layer) is { } gain)
        {
            gain.num += num;
        }
        else
        {
            gains.Add(new MapdataBuildGain
            {
                buildType = (int)buildType,
                gain = new MapdataGain { layer = layer, num = num },
            });
        }
    }

    public static void AddMapDataRandomNum(AccountData data, int layer, int num)
    {
        if (data.MapdataRandomGain.Find(gain => gain.layer == layer) is { } gain)
        {
            gain.num += num;
        }
        else
        {
            data.MapdataRandomGain.Add(new MapdataGain { layer = layer, num = num });
        }
    }

    public static void AddChangeStarCard(AccountData data, int job, int fromId, int toId, int num) =>
        data.changeStartCard.Add(new ChangeStartCard { jobType = job, fromCardId = fromId, toCardId = toId, changeNum = num });

    public static void AddCardSkin(AccountData data, int job, int fromId, int toId, int num) =>
        data.changeCardSkin.Add(new ChangeStartCard { jobType = job, fromCardId = fromId, toCardId = toId, changeNum = num });

    /// <summary>Grants a challenge reward once per job, to the job's own run record, and saves.</summary>
    public static void UseChallengeReward(AccountData data, int id)
    {
        var account = AccountDataManager.Instance;
        // An unknown reward, no current job, no record of that job or a reward already granted:
        // each leaves before anything is changed.
        if (ConfigureManager.Instance.GetChallengeDrop(id) is not { } drop
            || account.CurrentJob is not { } current
            || account.GetJob(current.jobType) is not { } job
            || job.challengeAwardIdList.Contains(drop.ID))
        {
            return;
        }

        job.challengeAwardIdList.Add(drop.ID);
        JobDataIO.SaveInChallenge(job);
        account.AddItem(drop.itemId);
        // Noted before the account is saved, so that the item and its history are written
        // together.
        data.itemHistory.Add(drop.itemId);
        account.SaveAccountData();
    }

    /// <summary>How many of the granted challenge rewards are cards, over all jobs.</summary>
    public static int GetSkinCardNum(AccountData data)
    {
        int count = 0;
        foreach (int jobType in ConfigureManager.Instance.GetAllJob().Keys)
        {
            // Job type 0 is skipped, and a job without a record adds nothing.
            var awards = jobType == 0 ? null : AccountDataManager.Instance.GetJob(jobType)?.challengeAwardIdList;
            count += awards?.FindAll(id => ConfigureManager.Instance.GetChallengeDrop(id)?.isCardPrefab == 1).Count ?? 0;
        }

        return count;
    }

    /// <summary>
    /// An entry without a gain matches no layer, so AddBuildNum then adds a new entry beside it.
    /// </summary>
    private static MapdataGain? FindGain(List<MapdataBuildGain> gains, BuildingType buildType, int layer) =>
        gains.Find(entry => entry.buildType == (int)buildType && entry.gain?.layer == layer)?.gain;
}
