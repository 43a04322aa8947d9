/*
 * Plays through the windows that end or interrupt a battle: victory, defeat and the questions of
 * the pause. PlayedGame and FightFixture run the game, and Play takes one command per line, which
 * taps, presses a key, waits, or waits until something has appeared or gone. Two tests open the
 * victory notice by hand with chosen experience; the others start real fights and end them with a
 * weakened monster or a Suicide effect. The results are read from the texts and windows on the
 * screen and from PlayerData and BattleDataCenter.
 */
namespace Dusmere.Game.Tests;

using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.Game.Tests.App;
using Dusmere.QellData;
using Xunit;

public sealed class BattleEndWindowTests
{
    [Theory]
    [InlineData(false, 2)]
    [InlineData(true, 3)]
    public void Each_click_on_the_victory_does_something_and_the_last_goes_on_once(bool hasMeteor, int clicks)
    {
        using var game = PlayedGame.On(SampleStage.Run);
        int wentOn = 0;
        // Experience that crosses a level: the bar runs from 80 to 100 of 100, then from 0 to 30
        // of 150.
        List<ExpInfo> bar = [new(80, 100), new(100, 100), new(0, 150), new(30, 150)];
        new BattleClearNotice(new(12, 2, 50, bar), hasMeteor).Ask(() => wentOn++);
        // Escape must not act as a click: the bar still shows its first value afterwards.
        game.Play("wait 0.5\nkey Escape");
        Assert.Equal("80/100", PlayedGame.TextOf("Bar/Text"));

        // The first click takes the bar straight to 30/150. Without a meteor the second one closes
        // the window; with one, the second shows the meteor and the third closes. A null text
        // means that the element is no longer on the screen.
        for (int click = 1; click <= clicks; click++)
        {
            game.Play("tap BtnClose\nwait 0.6");
            // Counts calls, so going on too early fails as well as going on twice.
            Assert.Equal(click == clicks ? 1 : 0, wentOn);
            Assert.Equal(click == 1 ? "30/150" : null, PlayedGame.TextOf("Bar/Text"));
            Assert.Equal(click == 1 && hasMeteor ? "+2" : null, PlayedGame.TextOf("MeteorGain/Number"));
            Assert.Equal(click == 2 && hasMeteor, PlayedGame.Shows("AppearPart1/Meteor"));
        }
    }

    [Fact]
    public void A_whole_level_of_experience_fills_in_1_6_seconds()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        new BattleClearNotice(new(12, 2, 50, [new(0, 100), new(100, 100)]), false).Ask(() => { });
        int frames = 0;
        for (int frame = 0; frame < 5 * Host.FrameRate; frame++)
        {
            game.Host.Frame();
            // Counts only the frames in which the bar is on its way; frames without a bar, at its
            // start or at its end are left out. The limits of 1.55 and 1.65 seconds allow for
            // that.
            frames += PlayedGame.TextOf("Bar/Text") is null or "0/100" or "100/100" ? 0 : 1;
        }

        Assert.InRange(frames, 1.55 * Host.FrameRate, 1.65 * Host.FrameRate);
    }

    [Fact]
    public void A_victory_of_a_run_is_shown_and_its_rewards_wait_on_the_floors_page_after_a_restart()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        int gold = PlayerData.Instance.Hero.coin;
        RunRoads.Fight(new BattleFight(1101));
        game.Play("until PlayerTurnUI 20\ngone PlayerTurnUI");
        var battle = BattleDataCenter.Instance;
        // With 1 HP left, whichever damage card the hand holds is meant to finish the fight.
        battle.BattleDataMonster.heroData.hp = 1;
        battle.Events.Raise(new BattleEventPlayerPlayCard(battle.BattleDataPlayer.cardHands.Find(card => card.IsHasCardDamagePoint)!));
        game.Play("until UIBattleclearNew 20\nwait 0.6");
        // The window shows the gain, so the gold from before the fight has to be taken off.
        Assert.Equal($"+{PlayerData.Instance.Hero.coin - gold}", PlayedGame.TextOf("Gold/Number"));
        Assert.Equal($"{PlayerData.Instance.Hero.coin}", PlayedGame.TextOf("Hud/Gold/Count"));

        // As if the game had been closed just before the gold was paid.
        var result = PlayerData.Instance.Hero.battleResult!;
        (result.calculateStep, result.isHaveGoldToGet) = (BattleCalculateStep.CalculateBasicData, 1);
        // Goes on from the stored battle result, so the victory window must come up again, this
        // time over UIBattleClearBg.
        RunRoads.ContinueGame();
        game.Play("until UIBattleClearBg 20\nwait 3");
        Assert.True(PlayedGame.Shows("UIBattleClearBg"));
        Assert.IsType<UIBattleclearNew>(PlayedGame.Windows.GetTopWindow());
    }

    [Theory]
    [InlineData("BtnGiveUp", "UIFail")]
    [InlineData("BtnToMenu", "UITwoButtonInsideNew")]
    public void What_the_pause_asks_is_gone_with_the_fight_that_ends_under_it(string button, string question)
    {
        using var game = PlayedGame.On(SampleStage.Run);
        RunRoads.Fight(new BattleFight(1101));
        game.Play($"until PlayerTurnUI 20\ngone PlayerTurnUI\nkey Escape\nwait 0.6\ntap {button}\nuntil {question}\nwait 0.6");
        var battle = BattleDataCenter.Instance;
        // The hero dies while the question of the pause is still open, so the defeat comes up with
        // that question on the screen.
        battle.Logic.Execute(battle.BattleDataPlayer.Effect("Suicide", "Self"), battle.BattleDataPlayer);

        game.Play("until BtnResurgence 20\nwait 0.6\ntap BtnResurgence\nwait 3");

        // No window may be left, neither the defeat nor the question, and the same battle goes on.
        Assert.Equal((0, BattleState.Fighting), (PlayedGame.Windows.Count, battle.BattleInfo.state));
    }

    [Fact]
    public void A_fallen_hero_rises_once_and_a_single_fight_begins_again_after_its_victory()
    {
        using var fight = new FightFixture();
        fight.Do("Suicide");
        fight.Game.Play("until UIFail\nwait 0.6\ntap BtnResurgence\ngone UIFail");
        fight.CatchUp();
        // Rising again gives half of the maximum, rounded down by the integer division.
        Assert.Equal(fight.Hero.heroData.maxhp / 2, fight.Hero.heroData.hp);
        Assert.Equal(fight.StateByTheRules(), fight.StateOnScreen());

        fight.Game.Play("tap BtnEndTurn");
        fight.CatchUp();
        fight.Do("Suicide");
        fight.Game.Play("until UIFail\nwait 0.6\ntap BtnResurgence\nwait 3");
        // The second tap on the button must not raise him again; its tag says that the chance is
        // used up.
        Assert.Equal(LocalizationManager.Instance.GetString("UITimesUsedUp"), PlayedGame.TextOf("BtnResurgence/Tag/Count"));
        fight.Game.Play("tap BtnBackBeforeBattle\ngone UIFail\nuntil PlayerTurnUI 20");
        // Another BattleDataCenter means that a new battle has begun and the lost one isn't
        // continued.
        Assert.NotSame(fight.Battle, BattleDataCenter.Instance);

        var second = BattleDataCenter.Instance;
        fight.Game.Play("wait 3\nkey Escape\nwait 0.6\ntap BtnGoBack\nuntil PlayerTurnUI 20\nwait 3");
        Assert.NotSame(second, BattleDataCenter.Instance);

        fight.Open(new SingleFight(ProtoConfig.Job_Type.Warrior, 1101));
        fight.Do("Suicide@Enemy");
        fight.Game.Play("until UIBattleclearNew\nwait 4\ntap BtnClose\nwait 0.6");
        // The first tap may only have finished what the window was still showing, so a second one
        // is given just when the window is still there.
        fight.Game.Play(PlayedGame.Shows("UIBattleclearNew") ? "tap BtnClose\nuntil PlayerTurnUI 20" : "until PlayerTurnUI 20");
        Assert.Equal(BattleState.Fighting, BattleDataCenter.Instance.BattleInfo.state);
    }
}
