/*
 * Walks through the challenge and flip doors and checks what a run behind them saves, what it
 * costs and what its rules say. The first test goes through one run's whole life, with a Restart
 * after each stage, so that later stages see only what was saved.
 */
namespace Dusmere.Game.Tests.Campsite;

using System.Linq;
using Dusmere.Data;
using Dusmere.ProtoConfig;
using Xunit;

public sealed class GateTests : CampGame
{
    [Theory]
    [InlineData("ChallengePanel", GameMode.ChallengeMode)]
    [InlineData("FlipPanel", GameMode.FlipMode)]
    public void A_mode_is_begun_gone_on_with_and_given_up_and_leaves_the_heros_own_tale_alone(string door, GameMode mode)
    {
        const string ToGate = "tap Challenges\nuntil FlipPanel\nwait 0.5\n";
        AccountDataManager.Instance.UnLockJob(Job_Type.Samurai, isStarUnlock: false);
        Host.Play($"{ToGate}tap {door}/Heroes/Samurai\ntap {door}/BtnStartNewGame\nwait 5");
        Assert.Equal(mode, DataCenter.Instance.NowGameMode);
        Assert.NotNull(MapDataManager.Instance.Visit);
        // A copy of the deck, taken before the restart, to be compared with what BtnContinue
        // brings back.
        int[] deck = [.. PlayerData.Instance.Hero.cards];

        Restart();
        Assert.Equal((int)Job_Type.Samurai, Account.currentJob);
        Host.Play($"{ToGate}tap {door}/BtnContinue\nwait 5");
        Assert.Equal(mode, DataCenter.Instance.NowGameMode);
        Assert.Equal(deck, PlayerData.Instance.Hero.cards);

        Restart();
        // BtnNo must leave the run in place, because the second tap on BtnGiveUp needs that button
        // to be there still.
        Host.Play($"{ToGate}tap {door}/BtnGiveUp\nwait 0.5\ntap BtnNo\nwait 0.5\n"
            + $"tap {door}/BtnGiveUp\nwait 0.5\ntap BtnOK\nuntil {door}/BtnStartNewGame");
        Assert.Equal(GameMode.NormalMode, DataCenter.Instance.NowGameMode);

        Restart();
        Assert.Null(GameModes.RunOf(mode));
        // The hero stays unlocked, yet has no run of his own to continue: the mode's run must not
        // have been stored as his normal one.
        Assert.True(JobDataExtern.IsUnLock(Job(Job_Type.Samurai)) && !RunRoads.CanContinue(Job(Job_Type.Samurai)));
    }

    [Fact]
    public void A_challenge_tells_its_price_to_heroes_who_still_pay_one()
    {
        ConfigureManager.Instance.defaultConfig.ChallengeModeEnterCost = 50;
        AccountDataManager.Instance.UnLockJob(Job_Type.Samurai, isStarUnlock: false);
        // With ten awards already in his list the samurai enters free, so choosing him hides the
        // price of 50 that was shown before.
        Job(Job_Type.Samurai).challengeAwardIdList.AddRange(Enumerable.Range(1, 10));
        Host.Play("tap Challenges\nuntil FlipPanel\nwait 0.5");
        Assert.True(Shows("ChallengePanel/Price") && !Shows("FlipPanel/Price"));

        Host.Play("tap ChallengePanel/Heroes/Samurai");
        Assert.False(Shows("ChallengePanel/Price"));
    }

    [Fact]
    public void The_backward_doors_rules_name_the_boss_who_waits_at_its_end()
    {
        var (tables, texts) = (ConfigureManager.Instance, LocalizationManager.Instance);
        // The boss is read from the configuration, so changing FlipModelFinalBossId without the
        // rules' text following it fails here.
        string boss = texts.GetString(tables.GetMonster(tables.defaultConfig.FlipModelFinalBossId)!.name);

        Assert.Contains(boss, texts.GetString("UIoverturnrule"));
    }
}
