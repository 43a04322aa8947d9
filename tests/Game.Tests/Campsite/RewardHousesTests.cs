/*
 * Checks that rewards are paid once, that red dots follow what is still to be taken, and that the
 * book reuses its cells. Work is completed through the managers and claimed through the windows.
 * Balances are compared after Restart, which shows that both the payment and the claim were saved.
 */
namespace Dusmere.Game.Tests.Campsite;

using Dusmere.Engine;
using Xunit;

/// <summary>The notice board, the monument, the library and the account's notices on the screen.</summary>
public sealed class RewardHousesTests : CampGame
{
    [Fact]
    public void A_task_pays_once_and_only_when_done_and_the_boards_dot_says_so()
    {
        Assert.True(Shows("DailyTask/Dot"));
        Host.Play("tap DailyTask\nuntil Task1\nkey Escape\nwait 0.5");
        // Looking at the board is enough to clear its dot, but a task that is not done still can't
        // be claimed.
        Assert.False(Shows("DailyTask/Dot") || DailyTaskManager.Instance.TryClaim(1));

        int before = Account.CommonMeteor;
        DailyTaskManager.Instance.CompleteTask(1);
        Assert.True(Shows("DailyTask/Dot"));
        Host.Play("tap DailyTask\nuntil Task1/BtnClaim\nwait 0.5");
        // Four quick clicks and a further claim after the restart must together add only 5
        // meteors.
        Click("Task1/BtnClaim", times: 4);
        Assert.NotNull(Windows.Find<UIShowDailyTaskReward>());

        Restart();
        Assert.False(Shows("DailyTask/Dot") || DailyTaskManager.Instance.TryClaim(1));
        Assert.Equal(before + 5, Account.CommonMeteor);
    }

    [Fact]
    public void An_achievement_is_announced_and_a_double_click_takes_that_one_alone()
    {
        int before = Account.CommonMeteor;
        AchievementManager.Instance.CompleteArchive(900);
        AchievementManager.Instance.CompleteArchive(2602);
        Host.Run(0.2);
        Assert.True(Says("ach_kill_10") && Shows("Cenotaph/Dot"));

        Host.Play("tap Cenotaph\nuntil Entry1\nwait 0.5");
        // The double click may take the first achievement only, worth 10. After 1.2 seconds the
        // second has moved up to be Entry0, and it brings 20 more and one dark meteor, which makes
        // the 30 and 1 checked below.
        Click("Entry0", times: 2);
        Assert.Equal((before + 10, 0), (Account.CommonMeteor, Account.DarkMeteor));
        Host.Play("wait 1.2\ntap Entry0\nkey Escape\nwait 1.2");

        Restart();
        Assert.Equal((before + 30, 1, false), (Account.CommonMeteor, Account.DarkMeteor, Shows("Cenotaph/Dot")));
    }

    [Fact]
    public void A_book_scrolls_to_its_last_entry_with_the_few_cells_that_it_owns()
    {
        Host.Play("tap Library\nuntil BtnCardBook\nwait 0.5\ntap BtnCardBook\nwait 0.5\ntap Tab1\nwait 0.5");
        var view = Windows.Find<UIDeckBook>()!.ItemContainer.View;
        var entries = BookTab.AllOf(BookType.DeckBook)[1].Entries;
        // Zero is the bottom end of the list, so the last entry must now have a cell.
        view.VerticalPart = 0;
        Host.Run(0.6);
        Assert.Equal(entries[^1].Id, InputScript.Find($"Entry{entries.Count - 1}/Card")!.Get<CardItem>()!._thiscardID);
        // Hidden cells are counted as well. At most half as many cells as entries proves that they
        // are reused while scrolling.
        Assert.InRange(view.Content!.GetAllBelow<CardItem>(includeHidden: true).Count, 1, entries.Count / 2);
    }

    [Fact]
    public void Amends_that_are_granted_are_told()
    {
        Preferences.Current.SetInt(PrefKeyCenter.KeyPavCompensateFor14loadingBug, 0);
        AccountDataManager.Instance.ExecuteCompensate();
        Host.Run(0.2);
        Assert.True(Says("UICompensateForLoading"));
    }
}
