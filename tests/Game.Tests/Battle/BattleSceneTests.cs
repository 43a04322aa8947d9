/*
 * Runs battles through BattleInitializeManager and global events, on a ReplayStage whose waits
 * pass only when a test calls Run. Enter builds the manager, prepares the battle, sets the stage
 * and raises the opening events. Tests then raise what a player would cause and run the stage,
 * either for some ticks to look at a moment in between or until it is done. Listeners are mostly
 * added after Enter, so they miss the opening events.
 */
namespace Dusmere.Game.Tests;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Guide;
using Xunit;

/// <summary>A battle as the scene builds it, on a stage that takes its time.</summary>
public sealed class BattleSceneTests
{
    [Fact]
    public void A_battle_that_is_left_takes_its_waits_and_its_listeners_along()
    {
        using var game = new BattleFixture();
        var (manager, stage) = Enter(game);
        // Kept here because Instance is asked about the second battle at the end.
        var left = BattleDataCenter.Instance;
        Raise(new EnterBattleSceneEvent(1), new BattleEventPlayerRoundEnd());
        // The end of the round has been raised, but the stage hasn't run, so the change of round
        // is still waiting and the number stays 1.
        Assert.Equal((BattleState.Fighting, 1), (manager.battleState, left.CurrentRoundNum));

        manager.Object.DestroyNow();
        Enter(game);
        // This is the first battle's stage. Whatever still waited on it must neither move the
        // battle that was left nor end the hero's turn in the new one.
        stage.Run();

        Assert.Equal(1, left.CurrentRoundNum);
        Assert.Equal(ERound.PlayerRound, BattleDataCenter.Instance.battleStepManager!.Round);
    }

    [Fact]
    public void A_scene_that_only_hands_out_rewards_builds_no_battle()
    {
        using var game = new BattleFixture();
        // Prepare sets an ordinary fight first; this one replaces it before the scene is entered.
        game.Prepare().Fight = new BattleFight(1) { isJustCheckBattleCalculate = true };
        var manager = new SceneObject("Battle").Add<BattleInitializeManager>();

        Raise(new EnterBattleSceneEvent(1));

        Assert.Equal((BattleState.BattleEnd, false), (manager.battleState, BattleDataCenter.Instance.IsSetUp));
        manager.Object.DestroyNow();
    }

    [Fact]
    public void Cards_can_be_dragged_once_the_banner_of_the_turn_is_over()
    {
        using var game = new BattleFixture();
        var (_, stage) = Enter(game);
        var heard = new List<BaseEvent>();
        AllEvents.Listen(heard.Add);

        stage.Run(ticks: 14);
        Assert.True(stage.IsBannerShown);
        // Only what follows the banner counts, so the events heard during the first 14 ticks are
        // dropped.
        heard.Clear();
        stage.Run();

        Assert.False(stage.IsBannerShown);
        Assert.Equal(
            [typeof(GuideEventNotifyDragCardEnable), typeof(PlayerTurnTipOver), typeof(GuideEventInitBattleTipPanel)],
            heard.Select(e => e.GetType()));
    }

    [Fact]
    public void The_hand_is_previewed_card_by_card_and_anew_after_a_change()
    {
        using var game = new BattleFixture();
        game.Card(2, "Damage;3@Enemy").actionCost = 2;
        var (_, stage) = Enter(game, 2, 2, 2);
        // This is the live list of the hand: after the play below it holds the two cards that
        // remain.
        var hand = BattleDataCenter.Instance.BattleDataPlayer.cardHands;
        var hints = new List<bool>();
        EventCenter.instance.AddListener<BattleEventFadePlayerEndTurn>(e => hints.Add(e.IsHasCardToPlay));

        stage.Run(ticks: 1);
        // After one tick only the last card has been judged; the two before it still show
        // BuffForbid.
        Assert.Equal([PlayResult.BuffForbid, PlayResult.BuffForbid, PlayResult.Success], hand.Select(card => card.Result));
        Raise(new BattleEventPlayerPlayCard(hand[2]));
        stage.Run();

        // The play took 2 of 3 actions, and the 1 left can't pay for another card of cost 2. One
        // hint is expected for the whole run, saying that nothing can be played.
        Assert.Equal([PlayResult.ActionLimit, PlayResult.ActionLimit], hand.Select(card => card.Result));
        Assert.Equal([false], hints);
    }

    [Fact]
    public void The_view_shows_each_real_intention_with_the_battle_as_it_was_then()
    {
        using var game = new BattleFixture();
        game.Card(2, "Damage;3@Enemy", "Damage;4@Enemy");
        BattleConfig.Instance.isCopyDataInSimulatorNotifyView = true;
        var (_, stage) = Enter(game, 2);
        var shown = new List<int>();
        EventCenter.instance.AddListener<StrikeCommandDamage>(hit => shown.Add(hit.CaptureDataCenter.BattleDataMonster.heroData.hp));

        stage.Run();
        Raise(new BattleEventPlayerPlayCard(BattleDataCenter.Instance.BattleDataPlayer.cardHands[0]));
        stage.Run();

        // Each hit must carry the HP as they were right after it: 50 - 3 = 47, then 47 - 4 = 43.
        // Reading the finished battle would give 43 twice.
        Assert.Equal([47, 43], shown);
    }

    /// <summary>Its rebirth and the start of its round both set it going, and much is shown in between.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void A_monster_that_is_reborn_as_its_round_starts_ends_it_once(int shownAfterwards)
    {
        using var game = new BattleFixture();
        // Without cards the monster has nothing to play, so its round consists of the death, the
        // rebirth and the end.
        game.Monster.cardSlot = "";
        // The extra FunctionNULL effects do nothing but add 0 to 3 more intentions to be shown
        // after the death, which shifts the timing between the rebirth and the start of the round.
        game.Buff(5, [
            game.Intention("Suicide", "WhenRoleStartTurn"), game.Intention("Rebirth;0.5", "AfterRoleDied", priority: 1),
            .. Enumerable.Range(0, shownAfterwards).Select(_ => game.Intention("FunctionNULL", "AfterRoleDied"))]);
        var (_, stage) = Enter(game);
        BattleDataCenter.Instance.BattleDataMonster.AddBuff(5, 1);
        int ends = 0;
        EventCenter.instance.AddListener<BattleEventMonsterRoundEnd>(_ => ends++);

        Raise(new BattleEventPlayerRoundEnd());
        stage.Run();

        // A second end would show in the count, even if the round number were still right.
        Assert.Equal((1, 2), (ends, BattleDataCenter.Instance.CurrentRoundNum));
    }

    // What the scene and the HUD do, in their order.
    private static (BattleInitializeManager Manager, ReplayStage Stage) Enter(BattleFixture game, params int[] cards)
    {
        // The manager has to exist before EnterBattleSceneEvent is raised, or it couldn't hear it;
        // the fight and the stage must be in place by then too.
        var manager = new SceneObject("Battle").Add<BattleInitializeManager>();
        var center = game.Prepare(cards);
        var stage = new ReplayStage(center);
        center.Stage = stage;
        Raise(new EnterBattleSceneEvent(1), new BattleEventBattleInited(), new BattleEventPlayerRoundStart());
        return (manager, stage);
    }

    private static void Raise(params BaseEvent[] events) => events.ToList().ForEach(EventCenter.instance.Raise);
}
