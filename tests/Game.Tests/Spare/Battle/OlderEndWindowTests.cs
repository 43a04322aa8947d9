/*
 * Plays the ways in which a fight or a run ends: defeat, revival, going back, giving up, the last
 * boss and the rewards. Lose saves the run, enters a fight and calls Fall, which kills the hero
 * and puts UIBattleLose in place of the window that the game has opened. From there the tests tap
 * buttons and compare coins, hero data and windows. Going back or a final defeat can replace the
 * hero object, so Run.Hero has to be read afresh afterwards.
 */
namespace Dusmere.Game.Tests;

using System.Collections.Generic;
using Dusmere.Data;
using Dusmere.Game.Tests.App;
using Xunit;

public sealed class OlderEndWindowTests
{
    private static PlayerData Run => PlayerData.Instance;

    [Fact]
    public void A_revival_costs_one_coin_and_counts_once_and_the_last_defeat_rolls_the_run_back()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        BattleUI.UseInAllBattles();
        Lose(game);
        var accounts = AccountDataManager.Instance;
        // Without a coin the tap must change nothing, so the window is still there.
        accounts.AccountData.resurgenceCoin = 0;
        game.Play("tap UIBattleLose/BtnResurgence\nwait 0.5");
        Assert.True(PlayedGame.Shows("UIBattleLose"));

        accounts.AccountData.resurgenceCoin = 2;
        game.Play("tap UIBattleLose/BtnResurgence\ngone UIBattleLose\nwait 4");
        var hero = BattleDataCenter.Instance.BattleDataPlayer.heroData;
        // Two coins less one leaves 1, the revival is counted once, and the hero stands up with
        // full life.
        Assert.Equal((1, 1, hero.maxhp), (accounts.GetResurgenceCoin(), hero.resurgenceNum, hero.hp));

        var before = Run.Hero;
        Fall(game);
        game.Play("tap UIBattleLose/BtnResurgence\nuntil UIOneButtonTipWndPro");
        // The hero has already been revived once, so the coin left does not help: the run gets
        // another hero object with a count of 0, and the coin stays unspent.
        Assert.NotSame(before, Run.Hero);
        Assert.Equal((1, 0), (accounts.GetResurgenceCoin(), Run.Hero.resurgenceNum));
    }

    [Fact]
    public void The_hidden_revival_after_a_video_costs_no_coin_and_pays_once()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        Lose(game);
        AccountDataManager.Instance.AccountData.resurgenceCoin = 2;

        // Called directly, because the way to it is hidden and a script could not tap it.
        PlayedGame.Windows.Find<UIBattleLose>()!.ResurgenceByAd();
        game.Play("gone UIBattleLose\nwait 4");

        var battle = BattleDataCenter.Instance;
        Assert.Equal(
            (2, 1, false),
            (AccountDataManager.Instance.GetResurgenceCoin(), battle.BattleDataPlayer.heroData.resurgenceNum, battle.IsRoleDead));
        // The handler must be gone after use, or the next video would pay for a revival again.
        Assert.Null(Travik.TravikManager.Instance.OnPlayVideoOver);
    }

    [Theory]
    [InlineData("BtnReadBeforeBattle", 7)]
    [InlineData("BtnReadFloor", 0)]
    public void Going_back_leads_to_the_map_with_the_run_as_it_was_then(string button, int goldKept)
    {
        using var game = PlayedGame.On(SampleStage.Run);
        int gold = Run.Hero.coin;
        // Added after the floor was entered but before Lose saves the run. Going back to before
        // the battle therefore keeps the 7, and going back to the floor's start loses them.
        Run.Hero.coin += 7;
        Lose(game);

        game.Play($"tap {button}\nuntil BtnDeck 20");

        Assert.Equal(gold + goldKept, Run.Hero.coin);
    }

    [Fact]
    public void Giving_up_and_beating_the_last_boss_both_end_in_the_bill()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        BattleUI.UseInAllBattles();
        Lose(game);
        game.Play("tap BtnAbandon\nuntil UIClearningSucceed\nwait 0.5");
        Assert.False(Bill().IsWin);

        new SingleFloor(Level: 3).Enter();
        game.Play("until BtnDeck 20\nwait 3");
        // The boss grid comes from the new floor's map, so the fight may be set up only after that
        // floor has been entered. Standing on it makes this victory the end of the run.
        RunRoads.Fight(new BattleFight(2901) { Grid = Run.CurrentMap!.bossGrid });
        game.Play("until PlayerTurnUI 20\ngone PlayerTurnUI");
        Kill("Enemy");
        game.Play("until BattleRewardUI 20\nwait 0.5\nkey Escape\nuntil UIClearningSucceed\nwait 0.5");
        Assert.True(Bill().IsWin);

        static UIClearningSucceed Bill() => Assert.IsType<UIClearningSucceed>(PlayedGame.Windows.GetTopWindow());
    }

    [Fact]
    public void Rewards_are_taken_once_each_and_gold_in_the_air_is_not_lost_by_leaving()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        var heard = new List<string>();
        Open();
        game.Play("tap BtnGetGold\nwait 0.4\ntap BtnGetCard\nwait 1.2\n"
            + "tap BtnGetGold\nwait 0.5\ntap BtnGetSoulCard\nwait 0.5\ntap BtnGetCard\nwait 0.5\ntap BtnGetCard\nwait 0.5");
        // Gold is tapped twice and the card three times, yet each is heard once. The groups of
        // digits are what OnAccidentClose hands over, joined together.
        Assert.Equal("gold 128, 0010111, 0010111, exp 50, 0000111, card", string.Join(", ", heard));
        game.Play("tap BtnDeleteCard\nwait 0.5\ntap BtnGetElement\nwait 0.5\ntap BtnGetMedicine\ngone UIBattleClear");
        Assert.Contains("left", heard);

        heard.Clear();
        Open();
        // Escape follows the tap with no wait, while the gold is still flying. Gold and experience
        // must both be paid before the window reports that it was left.
        game.Play("tap BtnGetGold\nkey Escape\nwait 2");
        // Leaves out the groups of digits, which begin with 0 here.
        Assert.Equal(["gold 128", "exp 50", "left"], heard.FindAll(text => text[0] != '0'));

        void Open()
        {
            var window = (UIBattleClear)WindowSamples.Find(nameof(UIBattleClear))!.Open();
            window.OnGetGold += gold => heard.Add($"gold {gold}");
            window.OnGetExp += exp => heard.Add($"exp {exp}");
            window.OnGetAward += () => heard.Add("card");
            window.OnGetSoulCard += () => heard.Add("soul");
            window.OnGetAllAward += () => heard.Add("left");
            window.OnAccidentClose += waiting => heard.Add(string.Concat(waiting));
            game.Wait(0.5);
        }
    }

    /// <summary>
    /// The save must come before the fight, because going back to before the battle returns to it.
    /// Waiting for the turn sign to come and go makes sure that the fight is running before the
    /// hero falls.
    /// </summary>
    private static void Lose(PlayedGame game)
    {
        JobDataIO.SaveBeforeBattle(Run.Job);
        RunRoads.Fight(new BattleFight(1101));
        game.Play("until PlayerTurnUI 20\ngone PlayerTurnUI");
        Fall(game);
    }

    private static void Kill(string target)
    {
        var battle = BattleDataCenter.Instance;
        battle.Logic.Execute(battle.BattleDataPlayer.Effect("Suicide", target), battle.BattleDataPlayer);
        // The effect is executed outside the normal course of play, so the check for deaths has to
        // be raised by hand.
        battle.Events.Raise(new BattleEventOnBattleDataChangedDetectDeath());
    }

    private static void Fall(PlayedGame game)
    {
        Kill("Self");
        game.Play("until UIFail 20");
        // The game answers the death with UIFail; it is closed here so that the older window can
        // take its place.
        PlayedGame.Windows.HidePopupWindow(true);
        PlayedGame.Windows.showPopupWindow<UIBattleLose>();
        game.Wait(0.6);
    }
}
