/*
 * Opens the hero choice at the altar and checks who is offered, who can be bought, which
 * difficulty can be started and what is kept afterwards. Each test first prepares the account or
 * the configuration, then opens the window with OpenHeroChoice, or lets a script do it, and acts
 * by taps. Results are read from the visible buttons, the number of open windows and the saved
 * jobs. Where a choice has to last, Restart comes before the check.
 */
namespace Dusmere.Game.Tests.Campsite;

using System;
using System.IO;
using System.Linq;
using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

public sealed class HeroChoiceTests : CampGame
{
    /// <summary>
    /// The closing wait matters: a button in a window that is not yet seen does not answer, so a
    /// tap sent at once would be lost.
    /// </summary>
    private const string ToVoices = "tap BtnNew\nuntil UIDifficultyPickWindow\nwait 0.4\n";

    [Theory]
    [InlineData(1024, 768, SystemLanguage.ChineseTraditional)]
    [InlineData(1136, 640, SystemLanguage.Chinese)]
    [InlineData(1720, 720, SystemLanguage.Chinese)]
    public void An_old_hand_looks_at_everything_and_his_choice_is_kept(int width, int height, SystemLanguage language)
    {
        Screen.Current.Resize(width, height);
        Speak(language);
        var samurai = Job(Job_Type.Samurai);
        JobDataExtern.SetUnlock(samurai, true);
        samurai.curCouldChoseMaxDifficultyLv = 2;
        samurai.PassDiffuculty.AddRange([0, 1]);
        (Account.CommonMeteor, samurai.HoldMeteorNum) = (1280, 36);

        string pictures = Environment.GetEnvironmentVariable("DUSMERE_PICTURES") ?? "";
        string[] script = File.ReadAllLines(Path.Combine(AppContext.BaseDirectory, "Scripts", "later-evening.txt"));
        // Picture lines are rewritten and the others pass unchanged. For a width of 1024, "shot
        // a.png" becomes "shot", the folder and "/1024-a.png", so the sizes don't overwrite one
        // another. Without DUSMERE_PICTURES these lines turn empty and the evening is played
        // without pictures.
        Host.Play(string.Join('\n', script.Select(line => !line.StartsWith("shot ", StringComparison.Ordinal) ? line
            : pictures.Length > 0 ? $"shot {pictures}/{width}-{line[5..]}" : "")));

        Assert.Equal((int)Job_Type.Samurai, PlayerData.Instance.Hero.job);
        Restart();
        Assert.Equal((int)Job_Type.Samurai, Account.currentJob);
        Assert.Equal(2, Job(Job_Type.Samurai)._hero!.difficulty);
    }

    [Fact]
    public void A_double_click_goes_one_step()
    {
        Job(Job_Type.Warrior).curCouldChoseMaxDifficultyLv = 3;
        OpenHeroChoice();
        // Each number is how many windows are left open after the double click. If the second
        // click counted as well, BtnBack would close the hero choice too and leave 0 instead of 1.
        foreach ((string button, int windows) in new[] { ("BtnNew", 2), ("BtnBack", 1), ("BtnNew", 2), ("Level1/BtnStart", 0) })
        {
            Click(button, times: 2);
            Host.Run(2);
            Assert.True(windows == Windows.Count, button);
        }

        Assert.Equal(1, Job(Job_Type.Warrior)._hero!.difficulty);
    }

    [Fact]
    public void While_the_altar_stands_alone_only_the_warrior_is_offered()
    {
        Camp.HideAllBuild();
        OpenHeroChoice();
        // The whole list of offered jobs is filtered by what is visible, so a hero shown by
        // mistake appears in the result as an extra entry.
        Assert.Equal([Job_Type.Warrior], OfferedJobs.All.Select(static offered => offered.Job).Where(static job => Shows($"Heroes/{job}")));
    }

    [Theory]
    [InlineData(true, 0, Job_Type.Samurai)]
    [InlineData(false, 0, Job_Type.Warrior)]
    [InlineData(true, 1, Job_Type.Warrior)]
    public void Only_a_hero_who_can_be_played_walks_back_into_the_camp(bool isUnlocked, int isStillToCome, Job_Type expected)
    {
        JobDataExtern.SetUnlock(Job(Job_Type.Samurai), isUnlocked);
        ConfigureManager.Instance.GetJob(Job_Type.Samurai)!.isOpenJob = isStillToCome;
        OpenHeroChoice();
        Host.Play("tap Heroes/Samurai");
        Assert.Equal(expected == Job_Type.Samurai, Shows("BtnNew"));
        Host.Play("key Escape");
        Assert.Equal((int)expected, Account.currentJob);
        Assert.Equal(expected.ToString(), Camp.Player!.Name);
    }

    /// <summary>
    /// The paladin costs 200 common and 10 dark meteors. The first row pays exactly and ends at
    /// zero for both; the next two are one short in a single currency, and nothing may be taken
    /// from the other.
    /// </summary>
    [Theory]
    [InlineData(200, 10, true, true)]
    [InlineData(199, 10, true, false)]
    [InlineData(200, 9, true, false)]
    [InlineData(200, 10, false, false)]
    public void The_paladin_is_paid_for_only_when_he_comes(int common, int dark, bool hasItem, bool comes)
    {
        (Account.CommonMeteor, Account.DarkMeteor) = (common, dark);
        if (!hasItem)
        {
            // With a changed RmbItemID the purchase fails although both balances are high enough,
            // and they must then stay untouched.
            ConfigureManager.Instance.GetJob(Job_Type.Paladin)!.RmbItemID = 1234567;
        }

        OpenHeroChoice();
        Host.Play("tap Heroes/Paladin\ntap BtnMeteor\nwait 0.4");
        Windows.Find<UITwoButtonDialogProOutsideWithShowMeteor>()!.btn_OK!.Click.Invoke();
        Host.Run(0.1);
        Assert.Equal(comes ? (0, 0) : (common, dark), (Account.CommonMeteor, Account.DarkMeteor));
        Assert.Equal((comes, !comes), (Shows("BtnNew"), Shows("BtnMeteor")));
    }

    [Fact]
    public void A_tale_under_way_is_thrown_away_only_when_the_player_says_so()
    {
        var chapter = JobDataChapter.GetChapter(Job(Job_Type.Warrior), 1)!;
        chapter.mapData = new();
        OpenHeroChoice();
        // Starting over an existing map asks first. Escape has to close only the question and
        // leave the map, so the same button can be tapped again below.
        Host.Play(ToVoices + "tap Level0/BtnStart\nwait 0.4\nkey Escape");
        Assert.NotNull(chapter.mapData);

        Host.Play("wait 0.4\ntap Level0/BtnStart\nwait 0.4");
        Windows.Find<UITwoButtonTipWndProOutside>()!.btn_OK!.Click.Invoke();
        Assert.Null(chapter.mapData);
        Assert.True(PassCloudManager.Instance.IsPassing);
    }

    [Fact]
    public void One_card_at_a_time_shows_its_rules_and_locked_ones_neither_turn_nor_start()
    {
        Job(Job_Type.Warrior).curCouldChoseMaxDifficultyLv = 1;
        OpenHeroChoice();
        // Level2 lies above the allowed maximum of 1 and does not turn. Level1 is tapped straight
        // after Level0, while that card is still turning, and the tap is ignored, so only card 0
        // shows its back.
        Host.Play(ToVoices + "tap Level2/BtnIcon\ntap Level0/BtnIcon\ntap Level1/BtnIcon\nwait 0.7");
        Assert.Equal([0], Levels("Back"));
        Host.Play("tap Level1/BtnIcon\nwait 0.7");
        // Once the cards are at rest, turning card 1 also turns card 0 face up again.
        Assert.Equal([1], Levels("Back"));
        Host.Play("tap BtnReturnToFace\nwait 0.7");
        Assert.Equal([0, 1], Levels("BtnStart"));

        static int[] Levels(string part) => [.. Enumerable.Range(0, 4).Where(level => Shows($"Level{level}/{part}"))];
    }

    [Fact]
    public void The_hero_can_be_turned_once_his_entrance_is_over()
    {
        OpenHeroChoice();
        Host.Play("tap Heroes/Paladin");
        var stage = UICharactorDetail.Instance!;
        // This turn comes during the entrance and must be ignored. If it were added to the later
        // one, the angle would be 10 instead of 20.
        stage.CurrentChapterRote(0, -10, 0);
        Host.Run(6.1);
        stage.CurrentChapterRote(0, 20, 0);
        Assert.Equal(20, stage.CurrentCharactor!.LocalAngles.Y, 0.01f);
    }

    [Fact]
    public void The_talent_tip_points_until_the_button_was_pressed()
    {
        Account.CommonMeteor = 1;
        OpenHeroChoice();
        // The two Escapes close the talent window and then the hero choice, so the tip is judged
        // on a fresh opening.
        Host.Play("until TalentTip/Container 1\ntap BtnTalent\nkey Escape\nkey Escape\nwait 1.5");
        OpenHeroChoice();
        Host.Run(1);
        Assert.False(Shows("TalentTip/Container"));
    }
}
