namespace Dusmere.Game.Tests.Progression;

using System.Linq;
using Dusmere.Game.Tests.Run;
using Dusmere.ProtoConfig;
using Xunit;

public sealed class CountedInPlayTests
{
    [Fact]
    public void A_run_without_a_screen_fills_the_books_and_counts_for_achievements_and_tasks()
    {
        using var game = new RunGame(player: new SensibleRunPlayer(seed: 1));
        var account = AccountDataManager.Instance;
        RunRoads.Begin(Job_Type.Warrior, difficulty: 0);
        int firstCards = account.GetUnLockCardNum();
        game.Headless.Play();

        var entries = AchievementManager.Instance.InShownOrder();
        ArchieveType[] counted =
            [ArchieveType.shieldTotal, ArchieveType.Damaged, ArchieveType.KillMonster, ArchieveType.addCardTotal, ArchieveType.CardBook, ArchieveType.MonsterBook];
        Assert.All(counted, kind => Assert.Contains(entries, entry => entry.type == (int)kind && entry.value > 0));
        Assert.True(account.GetUnLockCardNum() > firstCards);
        Assert.All(account.AccountData.DailyTaskData.Where(static task => task.TaskId is 2 or 3), static task => Assert.True(task.Progress > 0));
    }
}
