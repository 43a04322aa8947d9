/*
 * Plays one card in a headless fight and checks that, among the daily tasks of all card colours,
 * only the one of its colour moves.
 */
namespace Dusmere.Game.Tests.Progression;

using System.Linq;
using Dusmere.Game.Tests.Run;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;
using static Dusmere.Game.Tests.Run.RunGame;

public sealed class CardTaskTests
{
    private const int Red = 101;
    private const int Golden = 10073;

    [Theory]
    [InlineData(Red, TaskType.TotalUseCardRed)]
    [InlineData(Golden, TaskType.TotalUseCardGolden)]
    public void A_card_played_counts_for_the_days_task_of_its_colour(int card, TaskType task)
    {
        using var game = OnMap();
        var tasks = AccountDataManager.Instance.AccountData.DailyTaskData;
        // A task for each colour is set up, so that a card counted for a wrong or a second colour
        // would be noticed.
        var ofColours = Tables.GetAllDailyTask().Values
            .Where(static row => (TaskType)row.taskType is >= TaskType.TotalUseCardRed and <= TaskType.TotalUseCardGolden);
        tasks.Clear();
        tasks.AddRange(ofColours.Select(static row => new TaskData { TaskId = row.ID }));
        Hero.cards.Clear();
        // The deck holds nothing but this card, so the first playable one in the hand is sure to
        // be it.
        Hero.cards.Add(card, 5);
        MapFights.Fight(Run.Floor.monsters[0], null);
        game.Headless.Step();

        game.Headless.Battle!.Play(game.Headless.Battle.GetPlayableCards()[0]);

        // Single fails both when no task has moved and when more than one has.
        var counted = Assert.Single(tasks, static one => one.Progress > 0);
        Assert.Equal((task, 1), ((TaskType)Tables.GetDailyTaskById(counted.TaskId)!.taskType, counted.Progress));
    }
}
