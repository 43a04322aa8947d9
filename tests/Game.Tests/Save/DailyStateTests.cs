/*
 * Moves a settable clock through days, backwards and forwards, and checks when the daily state of
 * an account is renewed. ReFreshDayFirstReward does the renewal; the tests see it in
 * WatchAdNumForReward, which falls from 1 to 0, in the coins that TakeDailyAward pays, and in the
 * list of daily tasks. The clock has to be set before each refresh.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Globalization;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

public sealed class DailyStateTests
{
    private static AccountDataManager Account => AccountDataManager.Instance;

    // Each time after the first: "+" when the day's rewards come back, "-" when not.
    [Theory]
    [InlineData("2026-03-05 23:59,-2026-03-05 23:59,+2026-03-06 00:00,-2026-03-06 12:00")]
    [InlineData("2026-02-05 10:00,+2026-03-05 10:00")]
    [InlineData("2026-01-31 10:00,+2026-02-01 10:00")]
    [InlineData("2026-12-31 23:00,+2027-01-01 00:30,-2027-01-01 20:00")]
    [InlineData("2028-02-28 10:00,+2028-02-29 10:00,+2028-03-01 10:00")]
    [InlineData("2026-03-06 00:01,-2026-03-05 23:58,-2026-03-06 00:02,+2026-03-07 00:00")]
    [InlineData("2026-03-05 10:00,+2031-07-01 10:00,-2026-03-05 11:00,+2026-03-06 10:00")]
    [InlineData("2026-03-03 10:00,+2026-03-04 10:00,+2026-03-05 10:00,-2026-03-01 10:00,"
        + "-2026-03-04 10:00,-2026-03-05 11:00,+2026-03-06 10:00")]
    [InlineData("2026-03-05 10:00,-2025-03-05 10:00,-2026-03-05 11:00,+2026-03-06 10:00")]
    [InlineData("2026-03-05 10:00,+2031-07-01 10:00,+2026-03-07 10:00,-2026-03-07 11:00")]
    [InlineData("2031-07-01 10:00,-2026-03-05 10:00,+2026-03-06 10:00")]
    [InlineData("2026-03-05 07:00,-2026-03-05 07:30,-2026-03-05 09:00,+2026-03-06 07:00")]
    public void Each_day_pays_once_whatever_the_clock_does(string times)
    {
        using var game = new AccountGame().Start();
        AccountGame.Tables._allDailyTasks[1] = new DailyTask { ID = 1 };
        Account.AddExtraLife(3, PotionDataExtern.Week);
        foreach (string time in times.Split(','))
        {
            bool isFirst = char.IsDigit(time[0]);
            // The text is read as local time at UTC+8, so days change at local midnight. From
            // 07:30 to 09:00 on 5 March the UTC date changes but the local one doesn't, and
            // nothing may be paid.
            game.Clock.Now = new DateTimeOffset(
                DateTime.Parse(time.TrimStart('+', '-'), CultureInfo.InvariantCulture),
                TimeSpan.FromHours(8));

            Account.ReFreshDayFirstReward();
            // Read after the refresh, so that the difference holds only what the two calls below
            // pay. The second call must add nothing: the award is 3 on a new day, not 6.
            int coins = Account.AccountData.resurgenceCoin;
            Account.TakeDailyAward();
            Account.TakeDailyAward();
            int award = Account.AccountData.resurgenceCoin - coins;

            bool isNewDay = isFirst || time[0] == '+';
            // The time is part of both tuples only so that a failure names the step it happened
            // at.
            Assert.Equal((time, isNewDay ? 0 : 1), (time, Account.AccountData.WatchAdNumForReward));
            Assert.Equal((time, isNewDay ? 3 : 0), (time, award));
            // Marks the day as used. Without this the counter would stay 0 and the next step
            // couldn't tell a renewal from none.
            Account.AccountData.WatchAdNumForReward = 1;
        }
    }

    [Fact]
    public void A_clock_that_ran_ahead_for_weeks_costs_no_more_than_a_day_when_it_is_put_right()
    {
        const int Ahead = 21;
        using var game = new AccountGame().Start();
        var start = game.Clock.Now;
        // Where is lazy: the clock moves and the refreshes run while the assertion goes through
        // the days in order. Days 1 to 21 show dates 22 to 42 days after the start; from day 22 on
        // the clock is right. So day 22 steps back from 42 to 22 and is the one day without a
        // renewal.
        var unpaid = Enumerable.Range(1, 3 * Ahead).Where(day =>
        {
            game.Clock.Now = start.AddDays(day <= Ahead ? day + Ahead : day);
            Account.AccountData.WatchAdNumForReward = 1;
            Account.ReFreshDayFirstReward();
            return Account.AccountData.WatchAdNumForReward == 1;
        });

        Assert.Equal([Ahead + 1], unpaid);
    }

    [Fact]
    public void A_new_day_brings_new_tasks_with_the_random_one_first()
    {
        using var game = new AccountGame().Start();
        for (int id = 1; id <= 5; id++)
        {
            // Tasks 1 to 3 are fixed and 4 and 5 are random. One of the two random ones is drawn
            // and leads the list, followed by the fixed ones in order of their ids.
            AccountGame.Tables._allDailyTasks[id] = new DailyTask { ID = id, isRandomTask = id > 3 ? 1 : 0 };
        }

        Account.ReFreshDayFirstReward();

        var tasks = Account.AccountData.DailyTaskData.Select(task => task.TaskId).ToList();
        Assert.InRange(tasks[0], 4, 5);
        Assert.Equal([1, 2, 3], tasks.Skip(1));
    }
}
