/*
 * Converts the old currencies, box items and gift of an account into meteors, and clears old runs
 * and books. UpdateCurrency adds up fractional amounts through Convert, removes what was counted,
 * rounds up, grants the meteors, saves and then raises an event with the totals. Box items are
 * counted twice over, once per job for that job's meteors and once for dark meteors.
 * DeleteAllRuntime and UpdateBookData are separate steps that UpdateCurrency does not call.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Data;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>Pays out what saves of an earlier build hold in currencies that are no longer earned.</summary>
public sealed partial class OldIOSDataUpgrade
{
    public const int SkinStampsChangeCoe = 10;

    private const string Meteor = "流星";
    private const string DarkMeteor = "暗流星";
    private const int NormalBox = 1;
    private const int AdvancedBox = 2;
    /// <summary>
    /// The rates are meteors for one unit: 1000 star dust give about 22.86. This one is also used
    /// backwards, to state the meteors granted as star dust.
    /// </summary>
    private const float ValueStardust = 0.022857143f;
    private const float ValueResurgenceKey = 5.12f;
    private const float ValueNormalKey = 5.12f;
    private const float ValueMagicKey = 20.32f;
    private const float ValueMagicKeyFragment = 10.16f;
    private const float ValueNormalBox = 5.12f;
    private const float ValueAdvanceBox = 20.4f;
    /// <summary>
    /// Three normal box items make one dark meteor.
    /// </summary>
    private const float ValueNormalBoxDarkMeteor = 1f / 3;
    private const float ValueAdvancedBoxDarkMeteor = 2f / 3;
    private const float ValueDaylightGift = 48;

    private static readonly int[] DaylightGiftItemId = [10009, 10010, 10011];
    /// <summary>
    /// The order fixes the positions in jobMeteors, which the event's receiver reads as Warrior,
    /// Samurai, Paladin, Necromancer.
    /// </summary>
    private static readonly Job_Type[] Jobs = [Job_Type.Warrior, Job_Type.Samurai, Job_Type.Paladin, Job_Type.Necromancer];

    /// <summary>Turns all old currencies and boxes into meteors. What it converts is gone, so that a second run finds nothing.</summary>
    public void UpdateCurrency()
    {
        var data = Account.AccountData;
        int stamps = 0;
        // The stamps are multiplied, not used up, so only this mark keeps a second run from
        // multiplying them again.
        if (data.HasUpgradeSkinStampData == 0)
        {
            data.HasUpgradeSkinStampData = 1;
            // Holds the new total, not the gain: 3 stamps become 30, and 30 is reported.
            stamps = data.skinStamps *= SkinStampsChangeCoe;
        }

        float sum = Convert("星尘", data.startDust, ValueStardust);
        sum += Convert("复活币", data.resurgenceCoin, ValueResurgenceKey);
        sum += Convert("普通钥匙", data.KeyNum, ValueNormalKey);
        sum += Convert("魔法钥匙", data.MagicKey, ValueMagicKey);
        sum += Convert("魔法钥匙碎片", data.MagicKeyFragment, ValueMagicKeyFragment);
        // Cleared only after all five amounts have been counted above.
        data.startDust = data.resurgenceCoin = data.KeyNum = data.MagicKey = data.MagicKeyFragment = 0;

        // A separate list without repeats: an item listed twice counts once, and the removal from
        // the history below does not touch it.
        var boxes = data.boxGetItemHistory.Distinct().ToList();
        // Rounded up once per job, so even one box item is worth whole meteors.
        int[] jobMeteors = Array.ConvertAll(Jobs, job => (int)MathF.Ceiling(GetJobBoxMeteor(boxes, job)));
        int darkMeteors = (int)MathF.Ceiling(GetJobBoxDarkMeteor(boxes));
        // Removes repeats too. Items of other box levels, and IDs the configuration does not know,
        // stay in the history.
        data.boxGetItemHistory.RemoveAll(id => ConfigureManager.Instance.GetItem(id)?.starBoxLv is NormalBox or AdvancedBox);
        // The gift counts only when all three of its items are there; with two of them, nothing is
        // paid or removed.
        if (DaylightGiftItemId.All(data.itemHistory.Contains))
        {
            data.itemHistory.RemoveAll(DaylightGiftItemId.Contains);
            Debug.LogFormat("旧版本数据转化,白昼礼包转化流星数量:{0}", ValueDaylightGift);
            sum += ValueDaylightGift;
        }

        // Rounding the sum and not each part matters: one resurgence coin and one key fragment
        // give 5.12 + 10.16 = 15.28, so 16, where rounding each would give 17.
        int meteors = (int)MathF.Ceiling(sum);
        Debug.LogFormat("旧版本数据转化流星总数量:{0}", meteors);
        AccountDataExtern.AddDarkMeteor(data, darkMeteors);
        AccountDataExtern.AddCommonMeteor(data, meteors);
        for (int i = 0; i < Jobs.Length; i++)
        {
            if (Account.GetJob(Jobs[i]) is { } job)
            {
                JobDataExtern.AddMeteor(job, jobMeteors[i], checkLimit: true);
                JobDataIO.SaveProgress(job);
            }
        }

        Account.SaveAccountData();
        // No event when no meteors of any kind were due, even if stamps were multiplied.
        if (darkMeteors > 0 || meteors > 0 || jobMeteors.Any(count => count > 0))
        {
            // The way back to star dust drops the fraction: 1 meteor is 43.75 star dust and is
            // told as 43.
            int starDust = (int)((meteors + jobMeteors.Sum()) / ValueStardust);
            EventCenter.instance.Raise(new UIEventOldDataConverted(starDust, meteors, jobMeteors, stamps, darkMeteors));
        }
    }

    /// <summary>Ends every run in progress, those of the two modes too, and takes back what talents had added.</summary>
    public void DeleteAllRuntime()
    {
        // The increments are reset together with the chapter, and each job is saved on its own.
        foreach (var job in Account.roles.Values)
        {
            ChapterDataExtern.Clear(JobDataChapter.GetCurrentChapter(job));
            job.increment = new JobIncrement();
            job.goldIncrement = 0;
            job.hpIncrement = 0;
            JobDataIO.SaveProgress(job);
        }

        EndSlot(Account.ChallengeJob, PrefKeyCenter.KeyChallengePre);
        EndSlot(Account.FlipModeJob, PrefKeyCenter.KeyFlipPre);
    }

    /// <summary>Empties the books of cards, runes and monsters; the caller saves.</summary>
    public void UpdateBookData()
    {
        var data = Account.AccountData;
        data.unlockCards.Clear();
        data.unlockRunes.Clear();
        data.unlockMonsters.Clear();
        Account.IndexLists();
    }

    /// <summary>The meteors that a job gets for those of the items that came from its boxes.</summary>
    public float GetJobBoxMeteor(IEnumerable<int> dataList, Job_Type type)
    {
        // An item whose class names several jobs counts in full for each of them.
        var own = Rows(dataList).FindAll(box => box.@class.ToIntList('|').Contains((int)type));
        return ConvertBoxes(own, ValueNormalBox, ValueAdvanceBox, Meteor, "职业：" + type);
    }

    /// <summary>The dark meteors for all of the items that came from boxes.</summary>
    public float GetJobBoxDarkMeteor(IEnumerable<int> dataList) =>
        ConvertBoxes(Rows(dataList), ValueNormalBoxDarkMeteor, ValueAdvancedBoxDarkMeteor, DarkMeteor, "");

    private static void EndSlot(JobData? slot, string key)
    {
        ChapterDataExtern.Clear(JobDataChapter.GetCurrentChapter(slot));
        DataCenter.Instance.SaveData(key, slot);
    }

    /// <summary>
    /// IDs for which the configuration has no item give null, which OfType drops.
    /// </summary>
    private static List<ProtoConfig.Item> Rows(IEnumerable<int> ids) =>
        [.. ids.Select(id => ConfigureManager.Instance.GetItem(id)).OfType<ProtoConfig.Item>()];

    /// <summary>
    /// One normal and one advanced item give 5.12 + 20.4 = 25.52 meteors, still unrounded; the
    /// caller rounds up to 26.
    /// </summary>
    private static float ConvertBoxes(List<ProtoConfig.Item> items, float normalRate, float advancedRate, string into, string owner) =>
        Convert("普通宝箱道具", items.Count(item => item.starBoxLv == NormalBox), normalRate, into, owner)
        + Convert("进阶宝箱道具", items.Count(item => item.starBoxLv == AdvancedBox), advancedRate, into, owner);

    /// <summary>
    /// Returns the fraction as it is, so that the callers can add before they round.
    /// </summary>
    private static float Convert(string name, int amount, float rate, string into = Meteor, string owner = "")
    {
        Debug.LogFormat("{0}旧版本数据转化,{1}:{2} 转化{3}数量:{4}", owner, name, amount, into, amount * rate);
        return amount * rate;
    }
}
