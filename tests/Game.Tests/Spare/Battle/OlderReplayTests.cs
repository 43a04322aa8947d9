/*
 * Plays fights with isUsingNewBattleAnimSys switched off and notes which battle events arrive, in
 * what order and on what stage. Open builds a warrior's fight under that switch, while the card
 * test sets it on its own table. Listeners are added before the card is played, since the notes
 * they take are what gets compared.
 */
namespace Dusmere.Game.Tests;

using System.Collections.Generic;
using Dusmere.ProtoConfig;
using Xunit;

/// <summary>Whole fights under the older replay are played by <see cref="BattlesOnScreenTests"/>.</summary>
public sealed class OlderReplayTests
{
    [Theory]
    [InlineData(true, true, "move blow life flinch")]
    [InlineData(false, true, "life")]
    [InlineData(false, false, "life")]
    public void A_loss_shows_at_the_point_of_the_blow_or_at_once_when_figures_stand_still(bool isShowAction, bool isInQueue, string course)
    {
        using var fight = Open();
        (BattleAnimData.Instance!.IsShowAction, BattleConfig.Instance.isNotifyViewInQueue) = (isShowAction, isInQueue);
        var seen = new List<string>();
        var events = fight.Battle.Events;
        events.AddListener<BattleAnimEvtPlayIntentionRoleAnim>(_ => seen.Add("move"));
        // "blow life" needs an earlier event and a hero standing at X above 0, so the first row
        // proves that the loss waits until he has moved up.
        events.AddListener<StrikeCommandHealthPointsChange>(_ =>
            seen.Add(seen.Count > 0 && fight.Scene.PlayerAnimator!.Object.Position.X > 0 ? "blow life" : "life"));
        events.AddListener<BattleAnimEvtPlayRoleHitAnim>(_ => seen.Add("flinch"));

        fight.Play(fight.Hero.cardHands.Find(card => card.IsHasCardDamagePoint)!);
        Assert.Equal(course, string.Join(' ', seen));

        // A whole turn must still bring the screen level with the rules, whichever way the loss
        // was shown.
        fight.EndTurn();
        fight.CatchUp();
        Assert.Equal((2, fight.StateByTheRules()), (fight.Battle.CurrentRoundNum, fight.StateOnScreen()));
    }

    [Fact]
    public void A_fallen_hero_moves_again_after_his_revival_and_a_battle_that_is_left_raises_nothing_more()
    {
        using var fight = Open();
        fight.Do("Suicide");
        fight.Game.Play("until UIFail\nwait 0.6\ntap BtnResurgence\ngone UIFail");
        fight.CatchUp();
        (int moves, int losses) = (0, 0);
        fight.Battle.Events.AddListener<BattleAnimEvtPlayIntentionRoleAnim>(e => moves += e.isPlayer.ToInt());
        fight.Battle.Events.AddListener<StrikeCommandDamage>(_ => losses++);

        fight.Battle.Events.Raise(new BattleEventPlayerPlayCard(fight.Hero.cardHands.Find(card => card.IsHasCardDamagePoint)!));
        // The battle is stopped after the move begins and before its loss falls due; the wait of 6
        // then gives a late loss time to show itself.
        fight.Until(() => moves > 0, "the blow to begin");
        RunRoads.StopBattle();
        fight.Game.Wait(6);

        Assert.Equal(0, losses);
    }

    [Fact]
    public void A_card_leaves_the_stage_once_it_is_paid_and_does_not_wait_for_its_blows()
    {
        using var table = new CardTable();
        BattleConfig.Instance.isUsingNewBattleAnimSys = false;
        // Two damage effects raise two events, hence two zeros expected: the display zone is
        // already empty at the first blow.
        table.Card(2, "Damage;5@Enemy", "Damage;5@Enemy");
        table.Start([2, 2]);
        List<int> onDisplay = [];
        table.Fight.Battle.Events.AddListener<StrikeCommandDamage>(_ => onDisplay.Add(table.Zones._DisPlay.Cards.Count));

        table.Fight.Play(table.Hero.cardHands[0]);

        Assert.Equal([0, 0], onDisplay);
        table.AssertTrue();
    }

    private static FightFixture Open()
    {
        var fight = new FightFixture();
        BattleConfig.Instance.isUsingNewBattleAnimSys = false;
        fight.Open(new SingleFight(Job_Type.Warrior, 1101));
        return fight;
    }
}
