/*
 * Checks in which order battle commands are carried out, how far a failing one reaches and what
 * the view is told. Two tests fill a StrikesFlowManager by hand with Step commands, which write
 * their names into a shared list and queue their follow-ups, while Bound supplies the intentions
 * that group them. The others play effects and read the result from the roles, from the commands
 * that reach the stage listener or from events. Listeners are attached before the card is played,
 * since they hear only what comes later.
 */
namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using System.Linq;
using Xunit;

public sealed class StrikeFlowTests
{
    [Fact]
    public void Groups_go_by_priority_and_follow_ups_right_behind_their_command()
    {
        using var game = new BattleFixture().Start();
        var flow = new StrikesFlowManager(game.Center);
        var applied = new List<string>();
        // Two groups share priority 1, so the order of adding decides between them; the third has
        // priority 2 and comes first although it is added last.
        var (first, second, urgent) = (Bound(game, 1), Bound(game, 1), Bound(game, 2));
        flow.AddStrikeData(new Step("a", applied, new Step("a1", applied, new Step("a11", applied)), new Step("a2", applied)), first);
        flow.AddStrikeData(new Step("c", applied), second);
        // Added after "c" but to the group of "a", so it runs before "c".
        flow.AddStrikeData(new Step("b", applied), first);
        flow.AddStrikeData(new Step("u", applied), urgent);

        flow.DealStrikeCommonds();

        // The group with priority 2 leads. Follow-ups then go depth first: "a1" brings "a11"
        // before "a2" gets its turn, and "b" waits until all that "a" queued is done.
        Assert.Equal(["u", "a", "a1", "a11", "a2", "b", "c"], applied);
    }

    [Fact]
    public void A_command_that_throws_ends_only_its_group_and_is_logged_with_its_row()
    {
        using var game = new BattleFixture().Start();
        var flow = new StrikesFlowManager(game.Center);
        var applied = new List<string>();
        // Both commands must share this one intention: "lost" is dropped only because it stands in
        // the same group as the one that throws, while "next" has a group of its own.
        var failing = Bound(game, 1);
        flow.AddStrikeData(new Step("throws", applied), failing);
        flow.AddStrikeData(new Step("lost", applied), failing);
        flow.AddStrikeData(new Step("next", applied), Bound(game, 1));

        flow.DealStrikeCommonds();

        Assert.Equal(["next"], applied);
        Assert.StartsWith($"DealDataError: {failing.keyName} ", Assert.Single(game.Errors), StringComparison.Ordinal);
        game.Errors.Clear();
    }

    [Fact]
    public void A_choice_that_throws_doesnt_keep_the_battle_stopped()
    {
        using var scene = new EffectScene(["DiscardCard;1", "AddGold;1"]);
        // Throws from within the discard, at the moment when the discarded card is recorded, so
        // the choice is left halfway.
        scene.Game.Center.Events.AddListener<BattleEventRecordDiscardCard>(_ => throw new InvalidOperationException());

        scene.Play(scene.Card);

        // The gold comes from the second effect, so the battle did go on after the failed choice.
        Assert.Equal(11, scene.Game.Player.heroData.coin);
        // The discard is at index 1, behind the payment, and exactly one error may be logged.
        Assert.StartsWith(
            $"DealDataError: {scene.Card.intentions[1].keyName} ",
            Assert.Single(scene.Game.Errors),
            StringComparison.Ordinal);
        scene.Game.Errors.Clear();
    }

    /// <summary>
    /// The monster has 35 HP, so a hit of 50 that is limited to 34 leaves it 1 HP and it is
    /// stunned, while a limit of 35 lets it die, and then no stun is shown.
    /// </summary>
    [Theory]
    [InlineData(34, "SubHpLockTrigger DizznessChange RoleStunned HadRemovedCard IntentionFinish")]
    [InlineData(35, "SubHpLockTrigger DizznessChange RoleDied IntentionFinish")]
    public void One_hit_uses_up_the_limit_then_stuns_or_kills(int limit, string commands)
    {
        using var scene = new EffectScene([$"LockSubHp;{limit}@Enemy", "AddDizziness;70@Enemy", "NoCritDamage;50@Enemy"]);
        var shown = new List<string>();
        // Cuts the common prefix off the class name. A command with a shorter name would throw
        // here.
        scene.Game.Battle.Stage.Listener = command => shown.Add(command.GetType().Name["StrikeCommand".Length..]);

        scene.Play(scene.Card);

        // What the two preparing effects show is skipped; the sequence counts from the hit itself.
        Assert.Equal("Damage HealthPointsChange " + commands, string.Join(' ', shown.SkipWhile(name => name != "Damage")));
    }

    /// <summary>
    /// The amount asked for and the amount shown differ: of 15 healed only 10 have room, a heal at
    /// 40 HP changes nothing and shows HpNoChanged, and a loss of 9 under a limit of 4 shows -4.
    /// </summary>
    [Theory]
    [InlineData("AddHp;15", 10)]
    [InlineData("SetHpValue;40 AddHp;5", ChangeAttribute.HpNoChanged)]
    [InlineData("LockSubHp;4 AddHp;-9", -4)]
    public void A_change_of_HP_tells_the_view_what_really_happened(string effects, int change)
    {
        using var scene = new EffectScene(effects.Split(' '));
        int shown = 0;
        // Commands of other kinds leave the value alone, so the last change of HP is the one
        // compared.
        scene.Game.Battle.Stage.Listener = command => shown = (command as StrikeCommandHealthPointsChange)?.DHp ?? shown;

        scene.Play(scene.Card);

        Assert.Equal(change, shown);
    }

    /// <summary>The dead play no cards on, and no card hits; buffs act on, but hit only while the opposite role lives.</summary>
    [Theory]
    [InlineData("Suicide@Enemy > NoCritDamage;5 AddGold;1", "coin=11")]
    [InlineData("Suicide > NoCritDamage;5@Enemy AddGold;1", "")]
    [InlineData("Suicide > +AddGold;1 +NoCritDamage;5@Enemy", "coin=11 m.hp=30 m.stun=5")]
    [InlineData("Suicide@Enemy > +AddGold;1 +NoCritDamage;5", "coin=11")]
    public void After_a_death_only_some_effects_still_come(string script, string changes) =>
        Assert.Equal(changes, EffectScene.Changes(script, seed: 1));

    [Fact]
    public void A_choice_that_a_death_skips_doesnt_keep_the_battle_stopped_after_a_revival()
    {
        using var game = new BattleFixture().Start(1, 1);
        // The hero dies first, so the discard behind it is skipped together with its choice.
        game.Do("Suicide", "DiscardCard;1");
        game.Center.Events.Raise(new BattleEventPlayerReliveOpera(0.5f));
        game.Battle.Stage.Run();

        game.Do("Damage;5@Enemy");

        // The hit of 5 takes the monster from 50 to 45, which it could not do if the skipped
        // choice still held the battle.
        Assert.Equal((45, false), (game.Enemy.heroData.hp, game.Center.Stage.IsInStopLogic));
    }

    [Fact]
    public void A_monster_without_a_stun_meter_is_hurt_but_never_stunned()
    {
        using var game = new BattleFixture();
        game.Monster.MaxDizziness = 0;

        // "5-5" is two hits of 5, so 50 HP become 40. A share of a meter of 0 and a flat 500 must
        // both pass without a stun.
        game.Start().Do("PhysicalDamageStep;5-5@Enemy", "AddDizzinessByPercent;-0.5@Enemy", "AddDizziness;500@Enemy");

        Assert.Equal((40, 0), (game.Enemy.heroData.hp, game.Center.BattleRecordManager.GetStunCount()));
    }

    [Theory]
    [InlineData("AfterStunned", true)]
    [InlineData("AfterRoleDied", false)]
    public void A_stun_is_shown_only_where_something_waits_for_it(string timing, bool isFelt)
    {
        using var game = new BattleFixture();
        game.Hero.job = (int)Dusmere.ProtoConfig.Job_Type.Necromancer;
        // The timing of this one intention is what differs between the cases: the stun counts as
        // felt when the buff waits for AfterStunned, and not when it waits for a death.
        game.Buff(60, game.Intention("AddBuff;60;-1", timing, "Enemy"));
        game.Start().Do("AddBuff;60;1");
        // Stays null if no stun command comes at all, which fails both cases instead of passing
        // for "not felt".
        bool? felt = null;
        game.Battle.Stage.Listener = command => felt = (command as StrikeCommandRoleStunned)?.IsFelt ?? felt;

        game.Do("AddDizziness;100@Enemy");

        Assert.Equal(isFelt, felt);
    }

    /// <summary>The view follows a choice by these events alone.</summary>
    [Theory]
    [InlineData("SearchCardFromDeck;3", "21>Hand 22>Hand 23>Grave 24>Deck")]
    [InlineData("CopyCardByElement;3;1", "11*Create 11>Hand 11*Create 11>Hand 11*Create 11>Grave 11>Hand")]
    [InlineData("ReplaceHandCardByType;1;1;71", "12>Exile 71*Create 71>Hand 13>Hand")]
    [InlineData("StealCardFromDeck;1@Enemy", "51>Hand 52>m.Deck")]
    public void A_choice_sends_every_card_to_where_it_lies_now(string effect, string flights)
    {
        using var scene = new EffectScene([effect]);
        var shown = new List<string>();
        // Writes a shorthand in order of arrival: "71*Create" is card 71 made in the zone Create,
        // "71>Hand" its flight to the hand, and "m." marks a zone of the monster.
        scene.Game.Center.Events.AddListener<BattleEventCreateCard>(e => shown.Add($"{e.Card.config.id}*{e.Zone}"));
        scene.Game.Center.Events.AddListener<BattleEventSelectAnimEnqueue>(e =>
            shown.Add($"{e.Card.config.id}>{(e.IsPlayerZone ? "" : "m.")}{e.Zone}"));

        scene.Play(scene.Card);

        Assert.Equal(flights, string.Join(' ', shown));
    }

    /// <summary>
    /// Makes a new intention on each call, so two calls with the same priority still give two
    /// separate groups. Its function does nothing here, as only the added commands are carried out.
    /// </summary>
    private static BattleData_Intention Bound(BattleFixture game, int priority) =>
        BattleData_Intention.CreateIntention(game.Intention("FunctionNULL", priority: priority).proro_key_1, null, game.Player)!;

    private sealed class Step(string name, List<string> applied, params Step[] followUps) : BaseBattleStrikeCommand(true, true)
    {
        public override void DealData(BattleDataCenter dataCenter)
        {
            // The throw is evaluated before Add is called, so a failing step leaves no name in the
            // list.
            applied.Add(name == "throws" ? throw new InvalidOperationException() : name);
            // Queued while the step itself is being carried out, in the given order.
            Array.ForEach(followUps, ExcuteAddOtherCmd);
        }
    }
}
