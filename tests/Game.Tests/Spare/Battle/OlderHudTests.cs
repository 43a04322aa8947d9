/*
 * Compares what the fight's display shows with the battle data behind it, reading labels, fills
 * and colours by the names of their objects. Open makes a fixture, switches battles to BattleUI
 * and only then starts the fight, so that this display is the one that draws it. Tests act through
 * effect strings, scripted taps or direct calls, and then wait or call CatchUp, since the drawing
 * lags behind the data. The bribe is tested in a run instead, because it is paid from the run's
 * coins.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.Game.Tests.App;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

public sealed class OlderHudTests
{
    [Fact]
    public void It_carries_a_whole_fight_and_shows_the_rules_state_after_every_move()
    {
        using var fight = Open();
        // Plays the first playable card or else ends the turn, and compares before each move, so
        // the opening state is checked too. The limit of 200 moves keeps a fight without an end
        // from looping for ever.
        for (int move = 0; move < 200 && !fight.IsOver; move++)
        {
            var (hero, monster) = (fight.Hero, fight.Monster);
            Assert.Equal(
                $"{Life(hero)} | {Life(monster)} "
                    + $"| {hero.Action}/3 {hero.Action} | {monster.heroData.dizziness}/{monster.heroData.maxDizziness} "
                    + $"| {monster.DeckNum} {monster.GraveNum}",
                $"{fight.Reads("HpBarGroup/Text")} | {fight.Reads("EnemyHp/Text")} "
                    + $"| {fight.Reads("ActionIcon")} {LitSeals()} | {fight.Reads("Stun")} | {fight.Reads("EnemyPanel")}");
            if (hero.cardHands.Find(card => card.Result.IsCanPlay()) is { } card)
            {
                Assert.True(BattleViewManager_Cards.Instance!.PlayCard(card));
            }
            else
            {
                fight.Game.Play("tap BtnEndTurn");
            }

            // The data change at once and the display only later, so the next comparison would
            // fail without this.
            fight.CatchUp();
        }

        fight.Game.Play("until BattleRewardUI\nwait 0.5\ntap BattleRewardUI/BtnBack\nuntil UIBattleclearNew");

        // The action points are shown twice, as text out of 3 and as lit seals, and the two must
        // agree.
        int LitSeals() => fight.Hud("ActionFrame").GetAllBelow<Image>().Count(image => image.Name == "Lit");

        // The shield stands between life and maximum only when there is one: 30 of 50 with a
        // shield of 5 gives 30+5/50, with the 5 in colour, and without it 30/50.
        static string Life(BattleData_Role role) =>
            $"{role.heroData.hp}"
            + (role.GetShieldLayer() is > 0 and var shield ? $"+<color=#f186aeff>{shield}</color>" : "")
            + $"/{role.heroData.maxhp}";
    }

    [Fact]
    public void A_shield_that_does_not_fit_squeezes_the_life_and_a_held_card_shows_what_it_would_take()
    {
        using var fight = Open(prepare: hero => (hero.hp, hero.maxhp) = (30, 50));
        fight.Do("AddBuff;1;30");
        fight.Game.Wait(1);
        // Life 30 and shield 30 exceed the maximum of 50, so the bar is measured against 50 + 30:
        // life fills 30/80 = 0.375 and the guard reaches the end. Without the shield it is 30/50 =
        // 0.6 again.
        Assert.Equal((0.375f, 1f), (Fill("PlayerHp/Fill"), Fill("PlayerHp/Guard")));

        fight.Do("AddBuff;1;-30");
        fight.Game.Wait(2);
        Assert.Equal((0.6f, 0f), (Fill("PlayerHp/Fill"), Fill("PlayerHp/Guard")));

        // Looks for a card that has a damage point, because only such a card can foretell a loss
        // of life; with none in hand the index would be -1 and name no slot.
        fight.Game.Play($"point Hand/Slot{fight.Hero.cardHands.FindIndex(card => card.IsHasCardDamagePoint)}\nwait 0.3");
        Assert.Contains("-<color=#cacdffff>", fight.Reads("EnemyHp"), StringComparison.Ordinal);
        Assert.Contains("+<color=#cacdffff>", fight.Reads("Stun"), StringComparison.Ordinal);
        // Pointing elsewhere must take the forecast away again.
        fight.Game.Play("point BtnEndTurn\nwait 0.3");
        Assert.DoesNotContain("color", fight.Reads("EnemyInfo"), StringComparison.Ordinal);

        float Fill(string path) => MathF.Round(fight.Hud(path).Get<Image>()!.Fill, 3);
    }

    [Fact]
    public void Its_buttons_change_the_speed_open_the_record_drink_a_potion_and_confirm_a_choice()
    {
        using var fight = Open(prepare: hero =>
        {
            // Lowered so that the potion has something to heal, and the skill goes in at index 0
            // so that the script finds it as Skill0.
            hero.hp = 30;
            hero.skills.Insert(0, new SkillData { id = 20001 });
        });

        fight.Game.Play("tap BattleSpeed\nwait 0.5");
        // Speed is a step counted from 0 and not the factor shown: X1 goes with 0 and X2 with 1.
        Assert.Equal(("X2", 1), (fight.Reads("TextSpeed"), BattleAnimData.Instance!.Speed));
        fight.Game.Play("tap BattleSpeed\nwait 0.5");
        Assert.Equal(("X1", 0), (fight.Reads("TextSpeed"), BattleAnimData.Instance.Speed));

        fight.Game.Play("tap BtnBattleInfo\nuntil BattleInfoWindow\nwait 0.5\nkey Escape\nwait 0.5\ntap Skill0\nwait 0.4\ntap BtnFire");
        fight.CatchUp();
        Assert.True(fight.Hero.heroData.hp > 30);

        int held = fight.Hero.HandNum;
        fight.Battle.Logic.Execute(fight.Hero.Effect("DiscardCard;1"), fight.Hero);
        // The first tap on SelectButton opens the choice, and the second, after a card has been
        // picked, confirms it.
        fight.Game.Play("until SelectButton\nwait 0.6\ntap SelectButton\nwait 0.5");
        Assert.True(BattleViewManager_Cards.Instance!.Choice.IsOpen);
        fight.Game.Play("tap Offer0\nwait 0.5\ntap SelectButton\ngone SelectButton");
        fight.CatchUp();
        Assert.Equal(held - 1, fight.Hero.HandNum);
    }

    [Fact]
    public void Paladin_and_samurai_have_their_strips_and_frames_and_no_stun_meter()
    {
        using var fight = Open(Job_Type.Paladin);
        // On their own these layers would read 2/3, with buff 309 first. The expected text asks
        // the hero instead, so layers that he already had are counted as well.
        fight.Do("AddBuff;1309;3", "AddBuff;309;2");
        Assert.StartsWith(
            $"{fight.Hero.getBuffLayer(309)}/{fight.Hero.getBuffLayer(1309)} ",
            fight.Reads("JobFeature"),
            StringComparison.Ordinal);
        Assert.Equal((Color.Parse("#FF6F6F"), "PaladinBar"), (Colour("Courage"), fight.Hud("HpBarGroup").Parent!.Name));
        Assert.False(fight.Hud("Stun").IsActive);

        // Opens a second fight on the same fixture, so the display has to change from one job's
        // frame to the other's.
        fight.Open(new SingleFight(Job_Type.Samurai, 1101));
        fight.Do("AddBuff;11102;1");
        // One layer lights the first mark only and leaves the second grey.
        Assert.Equal((Color.Parse("#B083FF"), Color.Parse("#BABABA")), (Colour("Demon1"), Colour("Demon2")));
        Assert.True(fight.Hud("PlayerHp/Shield").LocalPosition.X > 0);

        Color Colour(string mark) => fight.Hud(mark).Get<Image>()!.Color;
    }

    [Fact]
    public void A_monster_of_a_run_is_bought_off_but_a_boss_is_not()
    {
        using var game = PlayedGame.On(SampleStage.Run);
        BattleUI.UseInAllBattles();
        PlayerData.Instance.Hero.coin = 100;
        RunRoads.Fight(new BattleFight(2901));
        game.Play("until PlayerTurnUI 20\ngone PlayerTurnUI");
        // A boss refuses the bribe, and the sum at the end shows that the attempt cost nothing:
        // only one BribeCost is missing from the 100.
        Assert.False(BattleBribe.Pay(BattleDataCenter.Instance));

        RunRoads.Fight(new BattleFight(1101));
        game.Play("until PlayerTurnUI 20\ngone PlayerTurnUI\ntap Bribe\nwait 0.4\n"
            + "tap BtnFire\nuntil BattleRewardUI\nwait 0.5\nkey Escape\nuntil UIBattleclearNew");
        Assert.Equal(100 - Exploration.BribeCost, PlayerData.Instance.Hero.coin);
    }

    [Fact]
    public void Its_skill_bar_opens_without_runes_and_draws_no_two_buffs_with_as_many_layers()
    {
        using var fight = Open(Job_Type.Paladin, _ =>
        {
            var talents = PlayerData.Instance.Job.increment!;
            talents.randomBuffNum = 3;
            // Three draws are asked of a pool of two buffs that both have 2 layers. Whichever
            // comes first rules out the other, so exactly one of them may be on the hero.
            talents.randomBuffPool.AddRange([new() { buffId = 68, layer = 2, weigh = 1 }, new() { buffId = 11101, layer = 2, weigh = 1 }]);
        });

        Assert.Empty(fight.Hero.heroData.combatBuffs);
        Assert.Single(fight.Hero.buffs, buff => buff.buffID is 68 or 11101);
    }

    [Fact]
    public void A_sign_keeps_above_the_hero_and_a_stuns_star_takes_its_cards_when_it_bursts()
    {
        using var fight = Open();
        float home = fight.Hud("OverHero").LocalPosition.X;
        fight.Scene.PlayerAnimator!.Object.Position += Vector3.UnitX;
        fight.Game.Wait(0.1);
        // One unit in the scene is about 100 units on the display, so the sign must move as far as
        // the hero does.
        Assert.Equal(home + 100, fight.Hud("OverHero").LocalPosition.X, tolerance: 1);

        var discard = new StrikeCommandRandomDiscard(isPlayer: true, isTargetSelf: false, 1);
        // Moves the cards in the data at once, while the event that tells the display of it has to
        // wait for the star.
        discard.DealData(fight.Battle);
        var star = fight.Hud("Stunned").Get<BattleUI_MonsterStunned>()!;
        List<BattleData_Card> gone = [];
        fight.Battle.Events.AddListener<BattleEventMoveHandToGrave>(e => gone.AddRange(e.CardList));
        star.TestPlayAnim();
        star.PlayQueueAnim(discard);
        fight.Game.Wait(5);
        // Nothing may be announced while the star still turns; after 6.5 in all it has burst, and
        // the cards told must match the monster's grave in the same order.
        Assert.Empty(gone);
        fight.Game.Wait(1.5);
        Assert.Equal(fight.Monster.cardGraves, gone);
    }

    private static FightFixture Open(Job_Type job = Job_Type.Warrior, Action<HeroData>? prepare = null)
    {
        var fight = new FightFixture();
        BattleUI.UseInAllBattles();
        fight.Open(new SingleFight(job, 1101), prepare);
        return fight;
    }
}
