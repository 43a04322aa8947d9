/*
 * Exercises the talent rules on a live RunGame, through the Warrior and the account held by
 * AccountDataManager. The first two tests set meteor balances by hand, learn talents through
 * JobDataExtern and then compare balances, learnt ids and the stored record. The third skips
 * learning and runs effect classes directly through Do, then reads what they left in the Warrior's
 * increment. A RunGame has to exist before Warrior, Account or At are used, since all of them read
 * the current singletons.
 */
namespace Dusmere.Game.Tests.Run;

using System.Linq;
using Dusmere.Data;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Dusmere.TalentEffect;
using Xunit;

public sealed class TalentTests
{
    private static AccountData Account => AccountDataManager.Instance.AccountData;

    private static JobData Warrior => AccountDataManager.Instance.GetJob(Job_Type.Warrior)!;

    [Fact]
    public void A_path_is_learnt_in_order_and_each_talent_is_paid_once_from_the_heros_meteors_first()
    {
        using var game = new RunGame();
        // The balances leave the second talent exactly one meteor short. Paying for the first
        // takes the hero's single meteor and its cost less 1 from the account, which leaves the
        // account with the second cost less 1.
        var (first, second) = (At(1, 0), At(1, 1));
        (Warrior.HoldMeteorNum, Account.CommonMeteor) = (1, first.MeteorCost + second.MeteorCost - 2);

        Assert.Equal(TalentCheck.OutOfReach, JobDataExtern.CheckTalent(Warrior, second.ID));
        Assert.False(JobDataExtern.UnlockTalent(Warrior, second.ID));
        Assert.True(JobDataExtern.UnlockTalent(Warrior, first.ID));
        Assert.False(JobDataExtern.UnlockTalent(Warrior, first.ID));
        Assert.Equal(TalentCheck.Unaffordable, JobDataExtern.CheckTalent(Warrior, second.ID));

        Assert.Equal((0, second.MeteorCost - 1), (Warrior.HoldMeteorNum, Account.CommonMeteor));
        Assert.Equal([first.ID], JobDataIO.ReadJobData(Job_Type.Warrior)!.TalentId);
    }

    [Fact]
    public void Every_talent_of_every_hero_can_be_learnt_and_a_reset_gives_back_what_it_takes_away()
    {
        using var game = new RunGame();
        foreach (var job in AccountDataManager.Instance.roles.Values)
        {
            // Sorting by SortIndex puts earlier talents of a path first; UnlockTalent refuses one
            // that is out of reach, so another order could fail.
            var talents = TalentManager.Instance.AllTalentInfo(job).OrderBy(info => info.SortIndex).Select(info => info.Config).ToList();
            (job.isUnlock, job.HoldMeteorNum, Account.DarkMeteor) =
                (1, talents.Sum(row => row.MeteorCost), talents.Sum(row => row.Darkmatter));
            Assert.All(talents, row => Assert.True(JobDataExtern.UnlockTalent(job, row.ID)));
            Assert.Equal((0, 0), (job.HoldMeteorNum, Account.DarkMeteor));

            JobDataIncrement.ResetAllTalentAndIncrement(job);

            // Talents whose CanReset is 0 outlive the reset, so their cost must be missing from
            // the refund. The rest were paid from balances that had fallen to 0, hence the balance
            // afterwards is the refund alone.
            var lasting = talents.FindAll(row => row.CanReset == 0);
            Assert.Equal(lasting.Select(row => row.ID), job.TalentId);
            Assert.Equal(talents.Except(lasting).Sum(row => row.MeteorCost), job.HoldMeteorNum);
            Assert.Equal(talents.Except(lasting).Sum(row => row.Darkmatter), Account.DarkMeteor);
            Assert.Equal((0, 0, 1), (job.hpIncrement, job.goldIncrement, JobDataIncrement.GetViewIncrement(job)));
        }
    }

    [Fact]
    public void Effects_write_within_their_bounds_and_report_their_end_once()
    {
        using var game = new RunGame();
        // The values press against the limits: view 3 - 5 stops at 0, while maximum life may go
        // down to -5; 0.7 + 0.7 stops at 1; the same rune given twice is held once.
        Do<AddView>("3", "-5");
        Do<AddMaxHp>("-5");
        Do<AddFearValueDecreasePercent>("0.7", "0.7");
        Do<AddStartRune>("1001", "1001");
        Do<AddRandomBuff>("10-1-5;20-2-3");
        Do<AddAdvancedCard>("101-102");
        Do<UnlockJob>("6");
        Do<OpenBribe>("");

        var gains = Warrior.increment!;
        Assert.Equal((0, -5, 1f, 1), (gains.viewIncrement, Warrior.hpIncrement, gains.fearPercentDecrease, gains.OpenBribe));
        Assert.Equal([1001], gains.runeIncrement);
        Assert.Equal([(10, 1, 5), (20, 2, 3)], gains.randomBuffPool.Select(entry => (entry.buffId, entry.layer, entry.weigh)));
        Assert.Equal((101, 102), (gains.advancedCards.Single().fromId, gains.advancedCards.Single().toId));
        Assert.Equal(1, JobDataIO.ReadJobData(Job_Type.Necromancer)!.isUnlock);
    }

    private static TalentConfig At(int path, int index) => JobDataExtern.GetTalentByPathAndIndex(Warrior, path, index)!.Config;

    /// <summary>
    /// Runs a new T for each value and counts the end callbacks, so an effect that never reports
    /// its end, or reports it twice, upsets the total.
    /// </summary>
    private static void Do<T>(params string[] values) where T : ITalentEffect, new()
    {
        int ends = 0;
        foreach (string value in values)
        {
            new T().DoEffect($"{typeof(T).Name};{value}", Warrior, At(0, 0), () => ends++);
        }

        Assert.Equal(values.Length, ends);
    }
}
