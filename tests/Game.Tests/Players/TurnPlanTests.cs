/*
 * Sets up small battles whose best play can be worked out by hand and checks that SensibleFighter
 * finds it. BattleFixture holds the tables, the hero and the monster; cards, buffs, skills and
 * life are set before Start, and cards for the hand are given after it. PlayTurn then lets the
 * fighter play one turn, and the tests read the cards played or the life left.
 */
namespace Dusmere.Game.Tests.Players;

using System.Collections.Generic;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

/// <summary>Turns with one right answer, on cards that the player has never seen.</summary>
public sealed class TurnPlanTests
{
    private const int Hit = 2;
    private const int Guard = 3;
    private const int Sharpen = 4;
    private const int Draw = 5;
    private const int Smash = 6;
    private const int Potion = 7;
    private const int Bite = 8;
    private const int Tear = 9;

    /// <summary>
    /// The monster bites for 8. Sharpen first makes two Hits 10 each instead of 6. At life 5 the
    /// hero must guard, unless Smash with its 20 finishes a monster that has 20. With an empty hand
    /// the Potion lifts him to 15, enough to outlive the bite.
    /// </summary>
    [Theory]
    [InlineData(40, 50, new[] { Hit, Hit, Sharpen }, new[] { Sharpen, Hit, Hit })]
    [InlineData(5, 50, new[] { Smash, Guard }, new[] { Guard })]
    [InlineData(5, 20, new[] { Guard, Smash }, new[] { Smash })]
    [InlineData(5, 50, new int[0], new[] { Potion })]
    [InlineData(40, 50, new[] { Draw }, new[] { Draw, Hit, Hit })]
    [InlineData(40, 200, new[] { Tear, Smash, Smash }, new[] { Smash })]
    public void The_player_prepares_guards_finishes_and_drinks_when_it_is_time(int life, int monsterLife, int[] hand, int[] expected)
    {
        using var game = new BattleFixture();
        // Takes 10 off the other side's damage, more than the whole bite of 8.
        game.Buff(1, game.Intention("ChangeDamage;-10", "WhenRoleRaiseIntention", "Other"));
        game.Buff(2, game.Intention("ChangeDamage;4", "WhenRoleRaiseIntention"));
        game.Card(Hit, "PhysicalDamage;6@Enemy").actionCost = 1;
        game.Card(Guard, "AddBuff;1;1").actionCost = 1;
        game.Card(Sharpen, "AddBuff;2;1").actionCost = 1;
        game.Card(Draw, "DrawCard;2").actionCost = 1;
        game.Card(Smash, "PhysicalDamage;20@Enemy").actionCost = 3;
        game.Card(Tear, "RemoveCard;1", "PhysicalDamage;3@Enemy");
        game.Card(Bite, "PhysicalDamage;8@Enemy");
        game.Tables.Add(new Skill { id = Potion, SkillEffect = game.Intention("AddHp;10").proro_key_1, isNeedDeleteAfterUse = 1 });
        game.Hero.skills.Add(new SkillData { id = Potion });
        (game.Hero.hp, game.Hero.StartHandNumber, game.Monster.hp, game.Monster.cardSlot) = (life, 0, monsterLife, $"{Bite};5");
        game.Hero.cardNum = 7;    // who tears a card can no longer fill his hand
        // Four Hits form the deck. As StartHandNumber is 0, the hand holds only the cards given
        // below, and Draw finds two Hits.
        game.Start(Hit, Hit, Hit, Hit);
        foreach (int card in hand)
        {
            game.Give(game.Player, card);
        }

        // Cards and skills go into one list in the order they are used, so their ids must differ
        // for the expected row to be clear.
        var made = new List<int>();
        EventCenter.instance.AddListener<BattleEventPlayerPlayCard>(e => made.Add(e.Card.config.id));
        EventCenter.instance.AddListener<BattleEventReleaseASkill>(e => made.Add(e.BattleDataSkill.Config.id));
        game.Battle.PlayTurn(new SensibleFighter(seed: 1));

        Assert.Equal(expected, made);
    }

    [Fact]
    public void Two_cards_that_pay_only_together_are_not_hidden_by_idle_skills()
    {
        const int Plank = 20, Down = 21, Idle = 22;
        using var game = new BattleFixture();
        game.Buff(Down);
        game.Buff(Idle);
        // Each card played adds one Down, and at two both are taken away again, provided that the
        // adding effect comes first. One card therefore leaves a Down of 1, two cards leave 0.
        game.Buff(
            Plank,
            game.Intention($"AddBuff;{Down};1", "AfterRoleCardPlayed", "Enemy", priority: 20),
            BattleFixture.When(game.Intention($"AddBuff;{Down};-2", "AfterRoleCardPlayed", "Enemy", priority: 10), $"Buff>=0;{Down};2"));
        game.Card(Hit, "PhysicalDamage;6@Enemy").actionCost = 1;
        var crush = game.Card(Smash, "PhysicalDamage;20@Enemy");
        // The monster's Smash needs at least one Down. After a single Hit it would strike for 20;
        // after the second it cannot.
        crush.Conditions = $"Buff>=0;{Down};1";
        game.Tables.Add(crush);
        // Two skills, for 1 and 2 mana, add a buff without any effect. They only widen the choice,
        // and must not crowd out the pair of Hits.
        for (int mana = 1; mana <= 2; mana++)
        {
            int skill = Potion + mana;
            game.Tables.Add(new Skill { id = skill, SkillEffect = game.Intention($"AddBuff;{Idle};1").proro_key_1, manaCost = mana });
            game.Hero.skills.Add(new SkillData { id = skill });
        }

        (game.Monster.skill, game.Monster.cardSlot) = ($"{Plank};1", $"{Smash};5");
        game.Start(Hit, Hit);
        game.Battle.PlayTurn(new SensibleFighter(seed: 1));

        // Both Hits were played, for 12 damage in all, and the hero has lost nothing.
        Assert.Equal((38, 40), (game.Enemy.heroData.hp, game.Hero.hp));
    }

    [Fact]
    public void Savings_are_spent_before_a_monster_that_only_bleeds_has_beaten_him()
    {
        const int Wound = 20;
        using var game = new BattleFixture();
        // The monster loses one life per turn of its own. With 100 life it would outlast the hero
        // by far if he only waited.
        game.Buff(Wound, game.Intention("AddHp;-1", "WhenRoleStartTurn"));
        var smash = game.Card(Smash, "PhysicalDamage;20@Enemy");
        (smash.actionCost, smash.isExile) = (9, 1);
        game.Card(Bite, "PhysicalDamage;4@Enemy");
        game.Hero.StartHandNumber = 0;
        (game.Monster.hp, game.Monster.skill, game.Monster.cardSlot) = (100, $"{Wound};1", $"{Bite};5");
        game.Start();
        for (int i = 0; i < 5; i++)
        {
            // Five cards of 20 damage are exactly its 100 life. They are free for now but
            // regularly cost 9, so keeping them back looks tempting and using them is what wins.
            game.Give(game.Player, Smash).TempActionCost = 0;
        }

        var player = new SensibleFighter(seed: 1);
        while (!game.Battle.IsOver)
        {
            game.Battle.PlayTurn(player);
        }

        // From 40 life, three bites of 4 leave 28 and a fourth would leave 24, so the savings must
        // be spent early.
        Assert.InRange(game.Player.heroData.hp, 25, 40);
    }
}
