/*
 * Plays fights in the real scene on a headless host and checks what the screen shows, and when,
 * against what the rules have done. Each test opens a FightFixture, or a CardTable that holds one
 * as its Fight, then acts through effect strings, cards or battle events. It lets frames pass with
 * Until, Settle, CatchUp or Host.Run before it looks. What happens in between is gathered by
 * listeners on EventCenter.instance and by callbacks of Tweens.Run, so these have to be in place
 * before the blow they watch.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Xunit;

/// <summary>The stage and its replay: what is shown when, and that nothing holds a battle up.</summary>
public sealed class FightSceneTests
{
    [Theory]
    [InlineData("won-battle.txt", 1101, 1)]
    [InlineData("lost-battle.txt", 5901, 0)]
    public void A_battle_is_played_to_its_end_with_the_pointer(string file, int monster, int isWin)
    {
        // The inner assignment raises both maxhp and hp to 999 for the battle to be won. For the
        // lost one only hp changes, to 10, and maxhp stays as it was.
        using var fight = new FightFixture(monster: monster, prepare: hero => hero.hp = isWin == 1 ? hero.maxhp = 999 : 10);
        string[] script = File.ReadAllLines(Path.Combine(AppContext.BaseDirectory, "Scripts", file));

        // Lines that begin with "shot" are left out, so a script may hold them without this test
        // running them.
        fight.Game.Play(string.Join('\n', script.Where(line => !line.StartsWith("shot", StringComparison.Ordinal))));

        // IsOver is compared together with isWin, so a script that runs out before the battle has
        // ended fails even if the result reads 0.
        Assert.Equal((true, isWin), (fight.IsOver, fight.Battle.Result.isWin));
    }

    /// <summary>
    /// The same kind of effect can lead to different pictures: physical damage of 5 shows the axe,
    /// 13 the warrior's hit. DrawCard expects an empty string, which means no effect at all.
    /// </summary>
    [Theory]
    [InlineData("PhysicalDamage;5@Enemy", "EffectsPhysicalAx1")]
    [InlineData("PhysicalDamage;13@Enemy", "EffectsWarriorHit")]
    [InlineData("MagicDamage;5@Enemy", "EffectsFire EffectsMissile")]
    [InlineData("AddBuff;1;5", "EffectsShield")]
    [InlineData("AddBuff;2001;1", "EffectsBuff")]
    [InlineData("AddBuff;68;2@Enemy", "EffectsDebuff")]
    [InlineData("AddHp;-3", "EffectsWound")]
    [InlineData("AddHp;3", "EffectsHeal")]
    [InlineData("DrawCard;1", "")]
    public void A_row_that_names_no_effect_gets_the_one_that_goes_with_what_it_does(string effect, string shown)
    {
        using var fight = new FightFixture(prepare: hero => hero.hp = 20);

        fight.Do(effect);

        // Children that are no longer active count too, so a short effect is found after it has
        // ended. The names are sorted, hence "EffectsFire EffectsMissile" whichever came first,
        // and a second copy of one effect would appear twice.
        Assert.Equal(shown, string.Join(' ', FXPool.Instance!.Object.Children.Select(copy => copy.Name).Order()));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void The_monsters_card_gives_way_to_its_blow_at_either_speed(int speed)
    {
        using var fight = new FightFixture();
        fight.Scene.Tuning.Speed = speed;
        bool isHit = false;
        EventCenter.instance.AddListener<StrikeCommandHealthPointsChange>(change => isHit |= change.IsTargetPlayer);
        // The event is raised directly because EndTurn would also settle, and the monster's card
        // could then no longer be looked at just after its blow.
        fight.Battle.Events.Raise(new BattleEventPlayerRoundEnd());
        fight.Until(() => isHit, "the monster's blow");
        fight.Game.Wait(0.1);

        // A card at more than 0.9 of full size counts as still held up in front, so 0.1 seconds
        // after the blow none may be that large.
        Assert.DoesNotContain(
            GamePlayerManager.Instance!.EnemyZone._DisPlay.GetCardsArray(),
            static card => card.CardTransform.Pose.Scale > 0.9f);
    }

    [Fact]
    public void Blows_land_one_by_one_while_the_striker_stands_before_his_opponent()
    {
        using var table = new CardTable();
        // Three effects on one card give three separate blows, and so the two gaps that are
        // checked at the end.
        table.Card(2, "PhysicalDamage;1@Enemy", "PhysicalDamage;1@Enemy", "PhysicalDamage;1@Enemy");
        table.Start([2]);
        var (scene, times) = (table.Fight.Scene, new List<float>());
        var hero = scene.PlayerAnimator!.Object;
        EventCenter.instance.AddListener<StrikeCommandHealthPointsChange>(_ =>
        {
            times.Add(Time.Now);
            // The check sits in the listener because the hero's place matters only at the moment
            // of a blow; later he walks home again.
            Assert.Equal(scene.GetAttackPos(isPlayer: true).X, hero.Position.X, 0.2f);
        });

        table.Cards.PlayCard(table.Hero.cardHands[0]);
        table.Fight.Host.Run(4);

        // Each time is paired with the next, so three blows make two pairs. Times of 1.0, 1.3 and
        // 1.6 give two gaps of 0.3 and pass; a missing or an extra blow changes the length of the
        // list and fails.
        Assert.Equal([true, true], times.Zip(times.Skip(1), (first, next) => next - first > 0.2f));
        Assert.Equal((scene.GetOriPos(isPlayer: true), "IdleBattle"), (hero.Position, scene.PlayerAnimator.State));
    }

    [Fact]
    public void No_card_of_a_hero_is_played_without_a_movement()
    {
        using var fight = new FightFixture(prepare: static hero => hero.hp = hero.maxhp = 99_999);
        // Both sides get so much life that the one fight can outlast all the cards played in the
        // loop.
        fight.Monster.heroData.hp = fight.Monster.heroData.maxhp = fight.Monster.heroData.maxDizziness = 9_999_999;
        var movements = new List<string>();
        fight.Scene.PlayerAnimator!.Object.Get<Animator>()!.Entered += movements.Add;
        var motionless = new List<string>();
        foreach (var row in ConfigureManager.Instance.GetAllCard()!.Values
            .Where(static row => row.cardBookType > 0 && row.Intentions.IsHasContent()))
        {
            // The list is shared by all the cards, so it is emptied before each one; otherwise the
            // movement of the last card would count for the next.
            movements.Clear();
            fight.Hero.Action = 9;
            var card = BattleData_Card.CreateCard(row.id, fight.Hero)!;
            fight.Battle.Events.Raise(new BattleEventPlayerPlayCard(fight.Hero.AddHandCard(card)!));
            fight.CatchUp();
            // Cards left over or drawn by this row go to the grave, so the hand does not fill up
            // from row to row. The loop walks a copy because the hand itself shrinks meanwhile.
            fight.Hero.GetHandCardCopy().ForEach(card => fight.Hero.HandToGrave(card));
            // Standing idle and being hit are not movements of the card's own. TrueForAll also
            // holds for an empty list, so a card that enters no state at all is reported as well.
            if (movements.TrueForAll(static state => state is "IdleBattle" or "Hit"))
            {
                motionless.Add(row.name!);
            }
        }

        Assert.Empty(motionless);
    }

    [Fact]
    public void A_shield_gives_way_when_the_blow_lands_and_not_before()
    {
        using var fight = new FightFixture();
        fight.Do("AddBuff;1;3@Enemy");
        // Both listeners write to one list, and they are added only after the shield has been
        // given, so that its arrival is not recorded. A blow of 5 against 3 layers should then
        // change both the buff and the life.
        var frames = new List<int>();
        EventCenter.instance.AddListener<StrikeCommandRoleAddBuff>(_ => frames.Add(Time.FrameCount));
        EventCenter.instance.AddListener<StrikeCommandHealthPointsChange>(_ => frames.Add(Time.FrameCount));

        fight.Do("PhysicalDamage;5@Enemy");

        // Expecting the first frame twice demands exactly two entries with the same number: one
        // change of the buff and one of life, shown in the same frame.
        Assert.Equal([frames[0], frames[0]], frames);
    }

    [Fact]
    public void A_card_that_leaves_the_battle_burns_while_it_still_acts()
    {
        using var table = new CardTable();
        table.Card(2, "PhysicalDamage;1@Enemy", "PhysicalDamage;1@Enemy", "PhysicalDamage;1@Enemy").isExile = 1;
        table.Start([2]);
        var card = table.Hero.cardHands[0];

        table.Cards.PlayCard(card);
        table.Fight.Until(() => table.Cards.Table.Creator.GetCard(card) is null, "the fire", seconds: 5);

        // The card's picture is gone by now, yet the stage must still be showing its blows; three
        // of them make the act last long enough to tell.
        Assert.True(table.Fight.Scene.Stage!.IsShowing);
        table.Settle();
        table.AssertTrue();
    }

    [Fact]
    public void A_boss_falls_in_slow_motion_and_only_then_the_victory_is_told()
    {
        using var fight = new FightFixture(monster: 1901, prepare: hero =>
        {
            // With 101 as the only card in the deck, the first card in the hand is known.
            hero.cards.Clear();
            hero.cards.Add(101);
        });
        fight.Monster.ClearAllBuff();
        fight.Monster.heroData.hp = 1;

        BattleViewManager_Cards.Instance!.PlayCard(fight.Hero.cardHands[0]);
        // The limit is counted in frames of the host, seconds times the frame rate, so slow motion
        // does not stretch it.
        fight.Until(() => Time.Scale < 0.3f, "slow motion", seconds: 2);
        fight.Until(() => PopupWindowManager.Instance.Count > 0, "the victory", seconds: 5);

        // At the moment the window appears, the death clip must have run out and time must be back
        // at full speed.
        Assert.Equal(("Die", 0f, 1f), (fight.Scene.EnemyAnimator!.State, fight.Scene.EnemyAnimator.GetCurrentClipTimeLeft(), Time.Scale));
    }

    [Fact]
    public void Every_loss_of_life_shakes_the_stage_up_and_down_the_more_the_greater_it_is()
    {
        using var fight = new FightFixture(monster: 1901);
        var camera = fight.Scene.BattleCamera.Object;
        var home = camera.Position;
        float Farthest(string blow)
        {
            float farthest = 0;
            // The watcher looks on each frame because the camera is home again when the blow is
            // over. It is stopped before the method returns, so each blow is measured by its own
            // watcher.
            var watch = Tweens.Run(99, _ =>
            {
                farthest = float.Max(farthest, float.Abs(camera.Position.Y - home.Y));
                Assert.Equal(home.X, camera.Position.X);
            });
            fight.Do(blow);
            fight.Host.Run(1);
            watch.Stop();
            Assert.Equal(home.Y, camera.Position.Y, 0.001f);
            return farthest;
        }

        // The leading 0 turns the first comparison into "there is a shake at all". After that each
        // shake must be more than one and a half times the one before: a shake of 0.10 asks for
        // more than 0.15 next.
        float[] shakes = [0, Farthest("AddHp;-3"), Farthest("AddHp;-12"), Farthest("AddHp;-40")];
        Assert.Equal([true, true, true], shakes.Zip(shakes.Skip(1), (less, more) => less * 1.5f < more));
    }

    [Theory]
    [InlineData(true, "FXteleportStart FXteleportEnd")]
    [InlineData(false, "")]
    public void Who_casts_after_a_close_blow_does_so_from_home_where_the_hero_flashes(bool isPlayer, string flashes)
    {
        using var fight = new FightFixture(prepare: hero => hero.hp = hero.maxhp = 999);
        var (role, figure) = isPlayer ? (fight.Hero, fight.Scene.PlayerAnimator!) : (fight.Monster, fight.Scene.EnemyAnimator!);
        var seen = new List<string>();
        float? castAt = null;
        // Other states yield null, which leaves castAt open; the first SpellcastingShoot fills it,
        // and later ones no longer change it.
        figure.Object.Get<Animator>()!.Entered += state => castAt ??= state == "SpellcastingShoot" ? figure.Object.Position.X : null;
        // Except drops names already seen as well as repeats within one frame, so the list holds
        // each name once, in the order of first appearance. That order is what proves the start of
        // the flash came before its end.
        var watch = Tweens.Run(99, _ => seen.AddRange(FXPool.Instance!.Object.Children
            .Where(static copy => copy.ActiveSelf)
            .Select(static copy => copy.Name).Except(seen)));

        // Both effects are executed with no frame between them, so the figure has to go home of
        // its own accord before the second one is shown.
        fight.Battle.Logic.Execute(role.Effect("PhysicalDamage;1", "Enemy"), role);
        fight.Battle.Logic.Execute(role.Effect("MagicDamage;1", "Enemy"), role);
        fight.Host.Run(2);
        watch.Stop();

        Assert.Equal(fight.Scene.GetOriPos(isPlayer).X, castAt);
        Assert.Equal(flashes, string.Join(' ', seen.Where(static name => name.StartsWith("FXteleport", StringComparison.Ordinal))));
    }

    [Fact]
    public void A_master_greets_the_hero_and_says_once_that_he_falters_and_once_that_the_hero_does()
    {
        using var fight = new FightFixture(monster: 1901, prepare: hero => hero.maxhp = 200);
        string greeting = LocalizationManager.Instance.GetString("voice_hedge_king_greets");
        Assert.Equal(greeting, fight.Hud("TextBubble").Get<LocalizedText>()!.Text);

        // The greeting has been given by the time the fixture is ready, so it is checked on the
        // bubble above and does not appear in this list.
        var said = new List<string>();
        EventCenter.instance.AddListener<StrikeCommandBubble>(line => said.Add(line.TextKey));
        fight.Monster.heroData.hp = 100;
        fight.Play(fight.Hero.cardHands[0]);
        // The second card finds the monster still weakened, which shows that the line is not said
        // again; the second EndTurn below does the same for the hero.
        fight.Play(fight.Hero.cardHands[0]);
        fight.Hero.heroData.hp = 55;
        fight.EndTurn();
        fight.EndTurn();

        Assert.Equal(["voice_hedge_king_falters", "voice_hedge_king_gloats"], said);
    }

    [Fact]
    public void Every_line_of_words_beside_a_figure_comes_in_its_turn()
    {
        using var fight = new FightFixture();
        string[] lines = ["1", "2", "3", "4", "5", "6", "7"];
        var seen = new List<string>();
        // All seven lines are asked for at once, without a frame between. To be seen within the 4
        // seconds below, they may take about 0.57 seconds each on average.
        Array.ForEach(lines, line => Util_UIAnimation.Instance!.ShowWords(line, Mood.Plain, isPlayer: true));
        var watch = Tweens.Run(99, _ => seen.AddRange(Util_UIAnimation.Instance!.PlayerBuffText.Object.GetAllBelow<SceneText>()
            .Select(static text => text.Text).Except(seen)));
        fight.Host.Run(4);
        watch.Stop();
        Assert.Equal(lines, seen);
    }

    [Fact]
    public void A_buff_shows_on_its_figure_for_as_long_as_it_lasts()
    {
        using var fight = new FightFixture();

        // Two grants of the same buff must give one loop effect, not two. Together they make 2 + 1
        // = 3 layers, which the -3 below takes off exactly.
        fight.Do("AddBuff;2005;2@Enemy", "AddBuff;2005;1@Enemy");
        Assert.Equal(["LoopBurning"], fight.Scene.EnemyAnimator!.LoopEffects);
        fight.Do("AddBuff;2005;-3@Enemy");

        Assert.Empty(fight.Scene.EnemyAnimator.LoopEffects);
    }

    [Theory]
    [InlineData(BuffLoopEffectype.Shader, "0-_GrayIntensity-0.75", 0.75f, 0.75f, 0)]
    [InlineData(BuffLoopEffectype.Alpha, "faint-0.25", 0.25f, 0.25f, 1)]
    [InlineData(BuffLoopEffectype.Circle, "LoopGleam-1-0.9-0-40", 3, 1, 0)]
    public void A_buff_greys_or_fades_its_figure_or_rings_it_with_its_layers(
        BuffLoopEffectype form, string effect, float atThree, float atOne, float after)
    {
        using var table = new CardTable();
        table.Buff(9);
        // The row is changed before the fight starts, so the buff has its form and effect by the
        // time it is given.
        var row = ConfigureManager.Instance.Getbuff(9)!;
        (row.locationEffectLoop, row.nameEffectLoop) = ((int)form, effect);
        table.Start([1]);
        var figure = table.Fight.Scene.EnemyAnimator!.Figure;

        // The argument is a change, not a total, so the calls build on one another and depend on
        // their order.
        float SeenAfter(int layers)
        {
            table.Fight.Do($"AddBuff;9;{layers}@Enemy", "Damage;1@Enemy");
            table.Do("wait 0.6");
            // Each form is read where it shows: the grey of the material, the opacity of the
            // figure, or the number of active rings among its children.
            return form switch
            {
                BuffLoopEffectype.Shader => figure.OwnMaterial.GetNumber(Material.GrayIntensity),
                BuffLoopEffectype.Alpha => figure.Alpha,
                _ => Enumerable.Range(0, figure.Object.ChildCount).Count(i =>
                    figure.Object.Child(i) is { Name: "LoopGleam", ActiveSelf: true }),
            };
        }

        // The calls run from left to right: 3 layers, then 3 - 2 = 1, then 1 - 1 = 0. Grey and
        // fading are the same at three layers and at one, while the rings go from 3 to 1 to 0.
        Assert.Equal([atThree, atOne, after], [SeenAfter(3), SeenAfter(-2), SeenAfter(-1)]);
    }

    [Fact]
    public void A_hero_who_is_reborn_as_his_turn_ends_gets_one_new_turn()
    {
        using var table = new CardTable();
        // The buff makes the hero kill himself as his turn ends and brings him back after his
        // death, so the rebirth falls between two turns.
        table.Buff(9, table.Intention("Suicide", "WhenRoleEndTurn"), table.Intention("Rebirth;0.5", "AfterRoleDied"));
        table.Start([1, 1, 1]);
        table.Hero.AddBuff(9, 1);
        var turns = new List<string>();
        EventCenter.instance.AddListener<BattleEventPlayerRoundStart>(_ => turns.Add("hero"));
        EventCenter.instance.AddListener<BattleEventMonsterRoundStart>(_ => turns.Add("monster"));

        table.EndTurn();
        table.Fight.Host.Run(2);

        // The listeners were added after the start, so the first turn is not in the list. One
        // "hero" means that he got a single new turn and that the monster did not begin one in
        // between.
        Assert.Equal(["hero"], turns);
        Assert.Equal("IdleBattle", table.Fight.Scene.PlayerAnimator!.State);
    }

    [Fact]
    public void A_monster_that_dies_of_the_answer_to_its_blow_and_is_reborn_begins_its_turn_anew()
    {
        using var table = new CardTable();
        table.Card(2, "PhysicalDamage;1@Enemy").actionCost = 2;
        var answer = table.Intention("PhysicalDamage;500@Enemy", "AfterRoleCardPlayed", "Enemy");
        answer.selfAnimation = "Attacking3";
        // The second intention takes off the buff's only layer, so the deadly answer comes once
        // and the reborn monster can finish its turn.
        table.Buff(9, answer, table.Intention("AddBuff;9;-1", "AfterRoleCardPlayed", "Enemy"));
        table.Buff(10, table.Intention("Rebirth;0.5", "AfterRoleDied"));
        table.Start([1, 1, 1], monsterDeck: "2;6");
        table.Hero.AddBuff(9, 1);
        table.Fight.Monster.AddBuff(10, 1);
        int blows = 0;
        EventCenter.instance.AddListener<BattleEventMonsterPlayCard>(_ => blows++);

        table.EndTurn();

        // One blow comes before the monster's death and one in the turn begun anew. Two blows of 1
        // bring the hero from 500 to 498.
        Assert.Equal((2, 498), (blows, table.Hero.heroData.hp));
    }

    [Theory]
    [InlineData(5901, 2)]
    [InlineData(7006, 1)]
    public void A_boss_who_gets_up_again_fights_on_at_full_speed_and_each_of_his_deaths_is_slow(int monster, int returns)
    {
        using var fight = new FightFixture(monster: monster, prepare: hero => hero.hp = hero.maxhp = 9999);
        // A boss who returns twice dies three times, so the loop runs for death 0, 1 and 2, and
        // only the last may end the battle.
        for (int death = 0; death <= returns; death++)
        {
            float slowest = 1;
            var watch = Tweens.Run(99, _ => slowest = float.Min(slowest, Time.Scale));
            // Time is taken on the unscaled clock, because the scaled one runs slower during the
            // slow motion and would make the wait look shorter than it is.
            double start = Time.UnscaledNow;
            fight.Do("PhysicalDamage;999@Enemy");
            double seconds = Time.UnscaledNow - start;
            fight.Host.Run(1.5);
            watch.Stop();

            Assert.Equal((0.2f, 1f, death == returns), (float.Round(slowest, 2), Time.Scale, fight.IsOver));
            Assert.InRange(seconds, 0, 5);
        }
    }

    [Fact]
    public void Neither_a_missing_effect_nor_a_figure_that_cant_move_nor_a_failing_handler_holds_the_battle_up()
    {
        using var table = new CardTable();
        BattleTables.Instance.Intention(table.Card(2, "PhysicalDamage;600@Enemy").Intentions!)!.Row.enemyEffect = "Nowhere";
        EventCenter.instance.AddListener<StrikeCommandRoleDied>(_ => throw new InvalidOperationException("Torn handler"));
        // Both messages are announced before the card is played, as the missing effect and the
        // throwing handler are meant to be reported here.
        table.Fight.Game.Expect("Nowhere");
        table.Fight.Game.Expect("Torn handler");
        table.Start([2]);
        // A paused animator does not reach the moment in its clip at which the blow falls, so the
        // battle must go on without it.
        table.Fight.Scene.PlayerAnimator!.Pause();

        table.Cards.PlayCard(table.Hero.cardHands[0]);

        table.Fight.Until(() => table.Fight.IsOver, "the victory", seconds: 4);
    }

    [Fact]
    public void The_end_of_turn_may_be_pressed_at_any_moment()
    {
        using var table = new CardTable();
        table.Card(2, "PhysicalDamage;1@Enemy", "DrawCard;1").actionCost = 1;
        table.Start([.. Enumerable.Repeat(2, 12)], monsterDeck: "2;6");
        int monsterTurns = 0;
        EventCenter.instance.AddListener<BattleEventMonsterRoundStart>(_ => monsterTurns++);
        var button = InputScript.PlaceOf(InputScript.Find("BtnEndTurn")!)!.Value;

        // On clicks 0, 3, 6 and so on the first card, if there is one, is played just before the
        // button is pressed. The presses therefore fall into running cards, the monster's turn and
        // the hero's own alike.
        for (int click = 0; click < 300; click++)
        {
            if (click % 3 == 0 && table.Hero.cardHands is [var card, ..])
            {
                table.Cards.PlayCard(card);
            }

            table.Fight.Game.Click(button);
        }

        table.Fight.CatchUp();
        table.AssertTrue();
        Assert.InRange(monsterTurns, 2, 99);
        // Each monster turn leads to one new round, so after 2 of them the battle is in round 3. A
        // press that counted twice or got lost halfway would break this sum, and the screen must
        // agree with the rules.
        Assert.Equal((monsterTurns + 1, table.Fight.StateByTheRules()), (table.Fight.Battle.CurrentRoundNum, table.Fight.StateOnScreen()));
    }

    [Fact]
    public void A_battle_that_is_left_during_the_killing_blow_settles_nothing_and_leaves_the_next_one_alone()
    {
        using var table = new CardTable();
        table.Card(2, "PhysicalDamage;600@Enemy");
        int ends = 0;
        EventCenter.instance.AddListener<BattleEventBattleEnd>(_ => ends++);
        // The battle is left at once, after 0.1 and after 0.2 seconds, then given 0, 1.5 and 3
        // seconds for anything left over to show itself. At 0 the next fight starts without a
        // single frame between.
        foreach (double seconds in (double[])[0, 0.1, 0.2])
        {
            table.Start([2]);
            table.Cards.PlayCard(table.Hero.cardHands[0]);
            table.Fight.Host.Run(seconds);
            EventCenter.instance.Raise(new BattleEventExitBattleInSettingUI());
            table.Fight.Host.Run(seconds * 15);
        }

        // Slow motion is switched on by hand and left running, so that the next start has to show
        // normal speed all the same.
        table.Fight.Scene.Tuning.SetDeathTimeScale();
        table.Fight.Host.Run(1);
        table.Start([2]);

        // No end was raised for the fights that were left, and the new monster shows full life, so
        // no earlier blow of 600 reached it.
        Assert.Equal((0, 1f, "500/500"), (ends, Time.Scale, table.Fight.Reads("EnemyHp")));
    }

    [Fact]
    public void Every_figure_has_all_movements_and_every_effect_its_template_and_sound()
    {
        using var fight = new FightFixture();
        var tables = ConfigureManager.Instance;
        var plans = tables.GetAllMonster().Keys.Select(MonsterPrefabManager.Instance.GetMonsterPrefab)
            .Concat(Enum.GetValues<Job_Type>().SelectMany(tables.GetSkinsByJob).Select(skin => Figures.Current.Find(skin.prefab!)));
        string[] withoutBlow = ["Idle", "IdleBattle", "SpawnBattle", "Hit", "Run", "Die"];
        foreach (var plan in plans)
        {
            foreach (string state in Enum.GetNames<RoleAnimator.EAnimCommon>())
            {
                // A missing clip gives null, which equals neither 0 nor 1, so the check fails for
                // it too.
                int? blows = plan!.FindClip(state)?.Events.Count(moment => moment.Call == nameof(RoleAnimator.PlayOtherEffects));
                // Name and state stand on both sides only so that a failure tells which figure and
                // which movement it was.
                Assert.Equal((plan.Name, state, withoutBlow.Contains(state) ? 0 : 1), (plan.Name, state, blows));
            }
        }

        string[] standIns = ["EffectsPhysical1", "EffectsPhysical2", "EffectsPhysical3", AnimationData.Magic];
        var cast = fight.Scene.Cast;
        Assert.All(cast.Heroes.Concat(cast.Monsters).SelectMany(data => standIns.Select(data.Resolve)).Distinct(), effect =>
            Assert.True(FXPool.Find(effect) is not null && tables.GetSoundEffectMapByEffect(effect).IsHasContent(), effect));
    }

    [Fact]
    public void While_the_player_thinks_no_garbage_is_made()
    {
        using var fight = new FightFixture();
        // A burning monster keeps a loop effect running, so the measurement covers that as well as
        // an idle scene.
        fight.Do("AddBuff;2005;2@Enemy");
        // These seconds let what is created only once, at the start or on first use, come into
        // being before the count begins.
        fight.Host.Run(8);

        // The counter covers the current thread alone, so it tells what the frames run from this
        // test allocate there.
        long before = GC.GetAllocatedBytesForCurrentThread();
        fight.Host.Run(3);

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
