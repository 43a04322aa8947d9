/*
 * Clicks at random through the camp and checks after each step that what there was at first plus
 * what was given equals what is held plus what was spent. A step is Fidget, then perhaps CutPower,
 * then CheckBooks. The list given collects items from an event, and moments remembers for each
 * state of Belongings how many there were by then, so that CutPower can roll the list back to the
 * state that was on the disk. KeepBooks has to be called after each start, since the listener and
 * the routine end with the game they were added to.
 */
namespace Dusmere.Game.Tests.Campsite;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.InAppPurchase;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

/// <summary>
/// A restless hand in the camp: clicks, double clicks, Escape and power cuts at any moment. After each the books must balance.
/// <c>CAMP_STEPS=4000</c> lets it go on for longer; each number is another hand.
/// </summary>
public sealed class CampLedgerTests : CampGame
{
    private const int FirstDust = 900;
    private const int FirstSparks = 330;
    private const int FirstEmbers = 14;
    private const int FirstStamps = 130;

    // What a daily task pays in.
    private const int Sparks = 1;
    private const int Embers = 2;
    private const int Stamps = 3;

    /// <summary>
    /// The altar stands here twice, so it gets two picks out of nine.
    /// </summary>
    private static readonly string[] Houses =
        ["Altar", "Altar", "Businessman", "Treasure", "AD", "DailyTask", "Cenotaph", "Library", "Challenges"];

    private readonly List<ProtoConfig.Item> given = [];
    private readonly Dictionary<string, int> moments = [];
    /// <summary>
    /// The number of steps is the seed too: the same number repeats the same choices, another one
    /// gives a different course from the first step.
    /// </summary>
    private readonly SeededRandom random = new(Steps);

    private static int Steps => int.TryParse(Environment.GetEnvironmentVariable("CAMP_STEPS"), out int asked) ? asked : Repeats.Of(400);

    private static ConfigureManager Tables => ConfigureManager.Instance;

    private static List<JobData> Jobs => [.. OfferedJobs.All.Select(static offered => Job(offered.Job))];

    /// <summary>
    /// One text made of purses, counters, claimed rewards and the state of each job, so that a
    /// change in them shows in a plain comparison and the text can be a key in moments.
    /// </summary>
    private static string Belongings => string.Join(' ', [
        Account.startDust, Account.CommonMeteor, Account.DarkMeteor, Account.skinStamps, Account.WatchAdNumForReward,
        .. Account.boxGetItemHistory, .. Account.DayOnlyShopItemId,
        .. Account.DailyTaskData.Select(static task => task.HasGetReward),
        AchievementManager.Instance.GetComplete().Sum(static entry => entry.isGetStarDust),
        .. Jobs.SelectMany(static job => (int[])[job.isUnlock, job.HoldMeteorNum, job.skinId, .. job.TalentId])]);

    [Fact]
    public void Whatever_is_paid_is_given_once_and_no_purse_goes_below_nothing()
    {
        (Account.startDust, Account.CommonMeteor, Account.DarkMeteor, Account.skinStamps) =
            (FirstDust, FirstSparks, FirstEmbers, FirstStamps);
        Account.DailyTaskData.ForEach(static task => task.HasComplete = 1);
        Array.ForEach([200, 902, 2812], AchievementManager.Instance.CompleteArchive);
        // Puts the opening sums on the disk, so that a power cut in the first steps brings them
        // back and not an account without them.
        Preferences.Current.Save();
        KeepBooks();
        for (int step = 0; step < Steps; step++)
        {
            string before = Belongings;
            Fidget();
            bool hasLeft = !DataCenter.Instance.IsNorMalMode() || PassCloudManager.Instance.IsPassing || CampsiteManager.Find() is null;
            // Power is cut after about one in 4 of the steps that changed the belongings but one
            // in 200 of the others, so most tries fall close to a payment. A step that led out of
            // the camp always ends so, because the new start leads back into it.
            if (hasLeft || random.Next(0, Belongings == before ? 200 : 4) == 0)
            {
                CutPower();
            }

            CheckBooks();
        }
    }

    private void KeepBooks()
    {
        EventCenter.instance.AddListener<StatEventUseItem>(e => given.Add(Tables.GetItem(e.Item.Id)!));
        Camp.StartRoutine(NoteEveryFrame());
    }

    private IEnumerator<Wait> NoteEveryFrame()
    {
        while (true)
        {
            // Assigned, not added, because the same belongings last for many frames; the latest
            // count of gifts wins.
            moments[Belongings] = given.Count;
            yield return Wait.EndOfFrame;
        }
    }

    // The last moments may not have reached the disk; what comes back must be one whole moment of the past.
    private void CutPower()
    {
        Kill();
        // Fails if the belongings that came back were never seen at the end of a frame, for
        // instance if something was paid for but not given.
        int gifts = Assert.Contains(Belongings, moments);
        // If 7 items were given and the state that came back had 5, the last 2 never happened for
        // this account and are dropped.
        given.RemoveRange(gifts, given.Count - gifts);
        // Moments later than the restored one are no longer part of this account's past, so a
        // later cut must not match them.
        moments.Clear();
        KeepBooks();
    }

    private void Fidget()
    {
        if (Windows.Count == 0)
        {
            // With no window open the camp must take taps again; this catches a window that closed
            // and left the input blocked.
            Assert.True(TakesTaps && Shows("BtnSet"));
            Click(Houses[random.Next(0, Houses.Length)], random.Next(1, 3));
            Host.Run(Windows.Count == 0 ? 4 : 0);
        }
        else if (random.Next(0, 12) == 0)
        {
            Host.Play("key Escape");
        }
        else if (GameLoop.Current.Scenes.FindAll<Control>()
            .Select(static control => control.Object)
            .Where(IsInReach).ToList() is { Count: > 0 } controls)
        {
            // Buttons that cost or pay are few among the many that only show something.
            var tills = controls.FindAll(static control =>
                control.Name is "BtnBuy" or "BtnLearn" or "BtnOK" or "BtnBuySkin"
                    or "BtnMeteor" or "BtnClaim" or "BtnSpin" or "BtnTalent" or "BtnSkins");
            // A third of the time, if there are any, only the buttons that matter to the books are
            // chosen from.
            var choices = tills.Count > 0 && random.Next(0, 3) == 0 ? tills : controls;
            Click(choices[random.Next(0, choices.Count)], random.Next(1, 4));
        }

        // Waits 0, 0.25 or 0.5 seconds, so that the next step may fall in the middle of a movement
        // or after it.
        Host.Run(random.Next(0, 3) * 0.25);
    }

    /// <summary>
    /// A control counts as in reach only if the topmost thing at its place belongs to it, so those
    /// covered by another window are left out.
    /// </summary>
    private static bool IsInReach(SceneObject control) => control.IsActive && InputScript.PlaceOf(control) is { } place
        && Picking.Current.Find(place).Object is { } hit && InputScript.IsWithin(hit, control);

    private void CheckBooks()
    {
        // One entry for each unit bought: a note with buyNum 3 becomes three rows, so prices and
        // items can simply be summed.
        var bought = Account.shopItemHistory
            .SelectMany(static note => Enumerable.Repeat(Tables.GetNewShopItem(note.id)!, note.buyNum))
            .ToList();
        var talents = Jobs.SelectMany(static job => job.TalentId).Select(id => Tables.GetAllTalentConfig()[id]).ToList();
        var tablets = AchievementManager.Instance.GetComplete()
            .Where(static entry => entry.isGetStarDust == 1)
            .Select(static entry => AchiveExtern.GetConfig(entry)!)
            .ToList();
        var tasks = Account.DailyTaskData
            .Where(static task => task.HasGetReward == 1)
            .Select(static task => Tables.GetDailyTaskById(task.TaskId)!)
            .ToList();
        int paladins = Job(Job_Type.Paladin).isUnlock;
        int boxes = bought.Count(static row => row.GetBoxType() is not null);
        // The history has an entry for each box and each costume bought, so what the boxes don't
        // account for are costumes, reckoned below at 60 stamps each.
        int costumes = Account.boxGetItemHistory.Count - boxes;

        // Income stands on the left, what is left plus what was spent on the right. A box for 60
        // dust leaves 840, and 840 + 60 is again 900.
        Assert.Equal(
            (FirstDust + Given("StarDust"), FirstStamps + Given("SkinStamps") + Earned(Stamps)),
            (Account.startDust + bought.Where(static row => row.isNeedShow != 0).Sum(static row => row.price.ToInt()),
                Account.skinStamps + (costumes * 60)));
        // Sparks that heroes hold still count as owned; spent are those for talents and, if the
        // paladin is unlocked, his price. The factor paladins is 0 or 1.
        Assert.Equal(
            FirstSparks + Given("AddMeteor") + Earned(Sparks) + tablets.Sum(static row => row.starCoin),
            Account.CommonMeteor + Jobs.Sum(static job => job.HoldMeteorNum)
                + talents.Sum(static row => row.MeteorCost) + (paladins * HeroPurchase.CommonMeteors));
        Assert.Equal(
            FirstEmbers + Given("AddDarkMeteor") + Earned(Embers) + tablets.Sum(static row => row.darkMeteor),
            Account.DarkMeteor + talents.Sum(static row => row.Darkmatter) + (paladins * HeroPurchase.DarkMeteors));
        int things = bought.Where(static row => row.isNeedShow != 0).Sum(static row => row.GetItems().Count) + boxes + costumes;
        // Each item of a bought row, each box's content, each costume and each spin of the wheel
        // must have raised one event, no more and no less. Unlocked jobs are left out of the
        // count.
        Assert.Equal(things + Account.WatchAdNumForReward, given.Count(static item => item.function != "JobUnlock"));
        int[] purses = [Account.startDust, Account.skinStamps, Account.CommonMeteor, Account.DarkMeteor];
        Assert.True(purses.Min() >= 0 && Jobs.TrueForAll(static job => job.HoldMeteorNum >= 0));

        int Earned(int type) => tasks.Where(row => row.rewardType == type).Sum(static row => row.rewardNum);
    }

    /// <summary>
    /// The amount is the first number in the parameters, which are split at semicolons: "30;2"
    /// counts as 30. With no such item the sum is 0.
    /// </summary>
    private int Given(string function) =>
        given.Where(item => item.function == function).Sum(static item => item.functionParams.ToIntList(';')[0]);
}
