/*
 * Plays the guided tutorial from end to end and checks that a player can close, skip, lose or rush
 * it without getting stuck or leaving special rules switched on. Most tests let a Pupil play until
 * a condition holds, then step in with script lines through its Game or by writing battle data
 * directly, and let it play on. The result is read from the global managers and from the stored
 * GuideData record. A callback given as mischief interferes while the pupil is playing, and may
 * itself restart the game.
 */
namespace Dusmere.Game.Tests.Tutorial;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game.Tests.App;
using Dusmere.Guide;
using Dusmere.Guide.Data;
using Dusmere.Guide.UI;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

public sealed class TutorialTests
{
    /// <summary>
    /// Seeds count up from 1, so a count of 8 gives 1 to 8 and the quick count of 1 gives seed 1
    /// alone.
    /// </summary>
    public static TheoryData<int> Seeds => [.. Enumerable.Range(1, Repeats.Of(8, quick: 1))];

    /// <summary>
    /// Looked up anew at each use, as are the two below, so a test that restarts the game holds no
    /// instance from before the restart.
    /// </summary>
    private static GuideManager Manager => GuideManager.Instance;

    private static AccountDataManager Accounts => AccountDataManager.Instance;

    private static BattleDataCenter Battle => BattleDataCenter.Instance;

    [Fact]
    public void The_script_leads_through_all_stages_into_an_ordinary_first_tale()
    {
        using var game = new PlayedGame(isNewcomer: true);
        string[] script = File.ReadAllLines(Path.Combine(AppContext.BaseDirectory, "Scripts", "tutorial.txt"));

        // Screenshot lines are blanked instead of removed, so the lines after them keep their
        // position in the script.
        game.Play(string.Join('\n', script.Select(static line => line.StartsWith("shot", StringComparison.Ordinal) ? "" : line)));

        Assert.Equal((1, 8), (Stored().isComplete, Stored().currentStage));
        Assert.Equal((int)Job_Type.Warrior, PlayerData.Instance.Hero.job);
        // Integer division picks out the ids 8000 to 8999: 8012 / 1000 is 8, while 7999 gives 7.
        // None of them may stay unlocked after the tutorial.
        Assert.DoesNotContain(
            Accounts.unlockMonsterDictionary.Keys.Concat(Accounts.unlockCardDictionary.Keys),
            static id => id / 1000 == 8);
        AssertNothingIsLeftSwitched();
    }

    [Theory]
    [MemberData(nameof(Seeds))]
    public void Stray_clicks_and_the_back_key_lead_into_no_dead_end(int seed)
    {
        using var pupil = new Pupil(seed);

        pupil.Play(mischief: pupil.Fidget);

        AssertNothingIsLeftSwitched();
    }

    [Fact]
    public void Closed_within_any_stage_it_goes_on_with_that_stage()
    {
        using var pupil = new Pupil();
        // Remembers where the game was already closed. In the quick run the step is stored as 0,
        // which allows one closing per stage; otherwise each step gets its own.
        var closed = new HashSet<(int Stage, int Step)>();
        var steps = new HashSet<Type>();
        bool atEveryStep = Repeats.Of(true, quick: false);

        pupil.Play(mischief: () =>
        {
            // Quick runs close only in the last two steps, so with five steps from index 3 on. Add
            // must stand last: it records a place only once the other conditions hold, and its
            // false for a known place keeps the resumed stage from being closed again and again.
            if (Manager.CurrentStage is { } stage
                && (atEveryStep || stage.CurrentStep >= stage.Steps.Count - 2)
                && closed.Add((Pupil.Stage, atEveryStep ? stage.CurrentStep : 0)))
            {
                steps.UnionWith(stage.Steps.Select(static step => step.GetType()));
                int before = Pupil.Stage;
                pupil.Restart();
                // This inner run has no mischief of its own, so it cannot call back into this
                // closure.
                pupil.Play(until: static () => Manager.IsGuiding);
                Assert.Equal(before, Pupil.Stage);
            }
        });

        // Checks order as well as completeness: the stages must have been closed first to last,
        // with several steps of one stage counted once.
        Assert.Equal(Enumerable.Range(1, 9), closed.Select(static at => at.Stage).Distinct());

        // Of the steps in the closed stages, the pupil may have missed only closing steps; any
        // other type missing here means that resuming jumped over something.
        Assert.All(steps.Except(pupil.Seen), static unseen => Assert.True(unseen.IsAssignableTo(typeof(ClosingStep))));
        pupil.Restart();
        pupil.Game.Play("until UIMainMenu\nwait 1.2\ntap BtnStart\nwait 1");
        Assert.IsType<UIDailyTask>(Pupil.Top);
        pupil.Game.Play("key Escape\nwait 2");
        Assert.Null(Pupil.Top);
        Assert.All(CampsiteManager.Find()!.Builds, static house => Assert.True(house.Object.ActiveSelf));
    }

    [Fact]
    public void Whoever_wins_at_the_first_blow_and_passes_every_house_still_comes_to_the_end()
    {
        using var pupil = new Pupil { IsInAHurry = true };

        pupil.Play(mischief: static () =>
        {
            if (Battle.IsSetUp && Pupil.Stage < 8)
            {
                // Lowers life to 1 but never raises it: 30 becomes 1, while a beaten monster at 0
                // stays at 0 and is not revived.
                Battle.BattleDataMonster.heroData.hp = int.Min(1, Battle.BattleDataMonster.heroData.hp);
            }
        });

        Assert.DoesNotContain(typeof(GuideMonsterHorror), pupil.Seen);
        AssertNothingIsLeftSwitched();
    }

    [Fact]
    public void A_lost_fight_begins_again_at_full_life()
    {
        using var pupil = new Pupil();
        foreach (int stage in (int[])[2, 4, 6])
        {
            pupil.Play(until: () => Manager.IsGuiding && Pupil.Stage == stage && Battle.IsSetUp);
            int life = PlayerData.Instance.Hero.maxhp;
            Battle.BattleDataPlayer.heroData.hp = 1;
            // With so much life and so high a stun limit the monster outlasts the hero, who has 1
            // life left, so the fight ends in defeat.
            Battle.BattleDataMonster.heroData.hp = Battle.BattleDataMonster.heroData.maxDizziness = 9999;

            pupil.Play(until: static () => Pupil.Top is GuideUIRestart);
            // Being set up is not enough, since the lost battle could still match; the hero's life
            // above 0 marks the new one.
            pupil.Play(until: static () => Battle is { IsSetUp: true, BattleDataPlayer.heroData.hp: > 0 });

            // Step -1 means that the stage has started over and has not yet entered its first
            // step.
            Assert.Equal((stage, -1, life), (Pupil.Stage, Manager.CurrentStage!.CurrentStep, Battle.BattleDataPlayer.heroData.hp));
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_click_on_a_button_in_the_storytellers_light_presses_it_but_the_back_key_only_reads_on(bool isClick)
    {
        using var pupil = new Pupil();
        pupil.Play(until: static () => Pupil.Top is GuideUITipMonster2);
        pupil.Game.Wait(0.6);

        // The pointer is put on the button in both cases, so only the kind of input can explain
        // the different stage.
        Input.Current.MovePointer(InputScript.PlaceOf(InputScript.Find("Head/BtnFunc")!)!.Value);
        pupil.Game.Play((isClick ? "button down\nbutton up" : "key Escape") + "\nwait 0.5");

        Assert.Equal(isClick ? 4 : 3, Pupil.Stage);
        Assert.IsNotType<GuideUITipMonster2>(Pupil.Top);
    }

    [Fact]
    public void The_second_monster_drops_its_hand_when_its_gong_is_full_as_the_storyteller_has_promised()
    {
        using var pupil = new Pupil();

        pupil.Play(until: static () =>
            Manager.IsGuiding && Pupil.Stage == 4 && Battle.IsSetUp && Battle.BattleRecordManager.GetStunCount() > 0);
        pupil.Game.Wait(1);

        Assert.Equal(2, Battle.CurrentRoundNum);
        Assert.Empty(Battle.BattleDataMonster.cardHands);
    }

    [Fact]
    public void Skipped_in_a_fight_it_leaves_nothing_switched_and_is_not_offered_again()
    {
        using var pupil = new Pupil();
        // Steps count from 0, so this is the second step of the fight, at a moment when no window
        // is open.
        pupil.Play(until: static () => Manager.CurrentStage is Stage2 { CurrentStep: 1 } && Pupil.Top is null);

        pupil.Game.Play("wait 0.5\ntap BtnGuideMenu\nwait 0.5\ntap BtnPassGuide\nuntil UIMainMenu\nwait 3\ntap BtnStart\nwait 1");

        Assert.Null(Pupil.Top);
        AssertNothingIsLeftSwitched();
    }

    [Fact]
    public void The_first_fight_can_be_left_while_the_storyteller_speaks()
    {
        using var pupil = new Pupil();
        pupil.Play(until: static () => Pupil.Top is GuideUIViewPlayerCard);

        pupil.Game.Play("wait 0.5\ntap BtnPause\nuntil BtnPassGuide 1\nkey Escape\nuntil GuideUIViewPlayerCard 1\n"
            + "tap BtnPause\nwait 0.5\ntap BtnPassGuide\nuntil UIMainMenu\nwait 3\ntap BtnStart\nwait 1");

        Assert.Null(Pupil.Top);
        AssertNothingIsLeftSwitched();
    }

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void The_map_can_be_left_by_the_back_key_wherever_the_hero_may_walk(int stage)
    {
        using var pupil = new Pupil();
        // The "or" belongs to the type pattern, so the window may be absent or a GuideTipMove, and
        // all the other conditions must hold too.
        pupil.Play(until: () => Manager.IsGuiding && Pupil.Stage == stage && Pupil.Top is null or GuideTipMove
            && GameLoop.Current.Scenes.Find<WorldUI>() is { BtnsNeedEnable.IsUsable: true });

        // The first press opens the menu and the second must close it again; only the third
        // opening is used to leave.
        pupil.Game.Play("key Escape\nuntil BtnPassGuide 1\nkey Escape\nwait 0.5");
        Assert.False(PlayedGame.Shows("BtnPassGuide"));
        pupil.Game.Play("key Escape\nuntil BtnPassGuide 1\ntap BtnPassGuide\nuntil UIMainMenu\nwait 3\ntap BtnStart\nwait 1");

        Assert.Null(Pupil.Top);
        AssertNothingIsLeftSwitched();
    }

    [Theory]
    [InlineData("BtnOK BtnOK BtnOK", true)]
    [InlineData("BtnOK BtnNo BtnNo", true)]
    [InlineData("BtnOK BtnNo BtnOK", false)]
    public void Only_who_declines_twice_is_left_alone(string answers, bool isGuided)
    {
        using var pupil = new Pupil();
        pupil.Play(until: static () => Pupil.Top is UIOneButtonTipForGuide);

        // Each answer becomes a pause and a tap, so "BtnOK BtnNo" turns into wait, tap BtnOK,
        // wait, tap BtnNo.
        pupil.Game.Play(string.Concat(answers.Split(' ').Select(static answer => $"wait 0.5\ntap {answer}\n")));

        Assert.Equal((isGuided, !isGuided), (Manager.IsGuiding, Manager.IsJumpGuide));
    }

    [Fact]
    public void Heroes_keep_their_talents_when_a_new_account_ends_the_tutorial()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        var record = GuideDataManager.CreateGuideData();
        var warrior = Accounts.GetJob(Job_Type.Warrior)!;
        Data.JobDataExtern.GameFail(warrior);
        warrior.TalentId.Add(7);
        JobDataIO.SaveProgress(warrior);
        Accounts.AccountData = AccountDataExtern.CreateNewAccout();

        record.currentStage = 8;
        // The manager takes its stage from the stored record, so stage 8 has to be saved before it
        // is read back and NextStage can end the tutorial.
        DataCenter.Instance.SaveData("GuideData", record);
        Manager.BackRecordData();
        Manager.NextStage();

        Assert.Equal([7], JobDataIO.ReadJobData(Job_Type.Warrior)?.TalentId);
    }

    [Fact]
    public void An_account_with_progress_is_not_asked_and_not_cleared()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        var record = GuideDataManager.CreateGuideData();
        SampleStages.Enter(SampleStage.Run);
        // Without this a remembered choice to skip could be the reason for the false below,
        // instead of the account's progress.
        Preferences.Current.Delete("IsJumpGuide");
        string run = JobDataIO.GetJobRoleSaveKey(Job_Type.Warrior, GameMode.NormalMode);
        Assert.False(Manager.CheckGuide());

        // A backup may be restored beside an unfinished tutorial.
        record.currentStage = 8;
        DataCenter.Instance.SaveData("GuideData", record);
        Manager.BackRecordData();
        Manager.NextStage();

        Assert.Equal(1, Stored().isComplete);
        Assert.True(DataCenter.Instance.HasData(run));
        Assert.True(RunRoads.CanContinue(Accounts.CurrentJob));
    }

    private static GuideData Stored() => DataCenter.Instance.ReadData<GuideData>("GuideData")!;

    /// <summary>
    /// Holds only once the tutorial is over, whether finished or skipped: guiding must have
    /// stopped, the world's modules must show, and the draw, turn order and stun display switches
    /// must all be true.
    /// </summary>
    private static void AssertNothingIsLeftSwitched()
    {
        Assert.False(Manager.IsGuiding || WorldUI.IsHideAllModule);
        Assert.True(BattleInitializeManager.isPlayerRoundFirst
            && BattleInitializeManager.isMonsterRandomInitCard
            && BattleInitializeManager.isPlayerRandomInitCard);
        Assert.True(PlayerAI.IsRandomDrawCard && BattleDataCenter.IsShowEnermyStun);
    }
}
