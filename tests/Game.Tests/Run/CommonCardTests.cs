/*
 * Tries single cards, curses, potions and runes in a prepared headless battle and compares the
 * state before and after. Changes builds the battle, runs the given action and returns what
 * differs as text, such as "foe-6 shield+5"; values that stay the same are left out. The words
 * follow the order of the list in Measure, not the order of events, so expected texts must keep it
 * too.
 */
namespace Dusmere.Game.Tests.Run;

using System;
using System.Linq;
using Xunit;
using static Dusmere.Game.Tests.Run.RunGame;

/// <summary>
/// Cards, curses and potions of no hero. The hero has level 9, three action points, three cards in his hand, nine in his deck and two layers of poison;
/// the foe has 50 of 100 life and two chops in his hand.
/// </summary>
public sealed class CommonCardTests
{
    private const int Chop = 101;
    private const int RaiseCover = 105;

    [Theory]
    [InlineData("foe-20", 10053)]
    [InlineData("shield+10", RaiseCover, 10055)]
    [InlineData("shield+4", 10056)]
    [InlineData("shield+4", 10057)]
    [InlineData("foe-10", 10059)]
    [InlineData("foe-10", 10060)]
    [InlineData("foe-6 shield+5", RaiseCover, 10060)]
    [InlineData("foe-18", 10061)]
    [InlineData("foe-42", Chop, 10061)]
    [InlineData("foe-32", 10062)]
    [InlineData("foe-7", 10064)]
    [InlineData("foe-19 shield+5 limp+2", Chop, Chop, 10064)]
    [InlineData("shield+7", 10065)]
    [InlineData("foe-6 burning+8", 10068, 10068)]
    [InlineData("limp+2", 10069)]
    [InlineData("shield+5 mana+2", 10072)]
    [InlineData("life-2 foe-7", 10073)]
    [InlineData("life-2 foe-7", 10074)]
    [InlineData("foe-7 shield+5", RaiseCover, 10074)]
    [InlineData("foe-6", 10075)]
    [InlineData("foe-21", 10077)]
    [InlineData("strength+4", 10080)]
    public void A_card_does_what_it_says(string changes, params int[] cards) =>
        Assert.Equal(changes, Changes(0, battle => Array.ForEach(cards, card => Play(battle, card))));

    /// <summary>
    /// The deck is this one curse, so it is certain to be in the hand when the chop is played.
    /// </summary>
    [Theory]
    [InlineData(957, "foe-5")]
    [InlineData(958, "life-1 foe-6")]
    public void A_curse_in_the_hand_spoils_a_chop(int curse, string changes) =>
        Assert.Equal(changes, Changes(0, battle => Play(battle, Chop), deck: curse, copies: 1));

    [Theory]
    [InlineData(20001, "life+80")]
    [InlineData(20002, "foe-6")]
    [InlineData(20003, "shield+80")]
    [InlineData(20004, "venom+6")]
    [InlineData(20005, "burning+8")]
    [InlineData(20007, "hand+3")]
    [InlineData(20008, "strength+2")]
    [InlineData(20009, "limp+8")]
    [InlineData(20010, "shield+48 poison-2")]
    [InlineData(20011, "mana+3")]
    public void A_potion_does_what_it_says(int potion, string changes) =>
        Assert.Equal(changes, Changes(potion, battle => battle.Use(battle.GetUsableSkills()[^1])));

    /// <summary>
    /// The check is inside the action, and the returned text is not used. Three action points and
    /// two from the tea make 5.
    /// </summary>
    [Fact]
    public void Strong_tea_pays_for_two_more_cards() =>
        Changes(20006, battle =>
        {
            battle.Use(battle.GetUsableSkills()[^1]);
            Assert.Equal(5, battle.Center.BattleDataPlayer.Action);
        });

    /// <summary>
    /// Life is the first value measured, so its change is the first word. Changes that the foe's
    /// turn brings to the other values are ignored.
    /// </summary>
    [Fact]
    public void Syrup_keeps_two_cards_from_being_played() =>
        Assert.Equal("life-2", Changes(20012, battle =>
        {
            battle.Use(battle.GetUsableSkills()[^1]);
            battle.EndTurn();
        }).Split(' ')[0]);

    /// <summary>
    /// The second turn raises the hand from 6 to 9, the three cards of a normal draw, so the cost
    /// does not come back.
    /// </summary>
    [Fact]
    public void A_night_without_sleep_costs_a_card_once() =>
        Changes(0, battle =>
        {
            Play(battle, 10051);
            battle.EndTurn();
            Assert.Equal(6, battle.Center.BattleDataPlayer.HandNum);
            battle.EndTurn();
            Assert.Equal(9, battle.Center.BattleDataPlayer.HandNum);
        });

    /// <summary>
    /// Ending the turn three times leads into the fourth. The foe's turns change other values too,
    /// so only the one word is looked for.
    /// </summary>
    [Fact]
    public void The_alarm_clock_rings_in_the_fourth_turn() =>
        Assert.Contains("foe-18", Changes(0, battle => Array.ForEach([1, 2, 3], _ => battle.EndTurn()), rune: 1045).Split(' '));

    /// <summary>
    /// The foe holds two chops and no deck, so the loss of 4 stands for two answers.
    /// </summary>
    [Fact]
    public void The_ferule_answers_each_card_of_the_foe() =>
        Assert.Contains("foe-4", Changes(0, battle => battle.EndTurn(), rune: 1071).Split(' '));

    /// <summary>
    /// The card is added to the hand first, so a test does not depend on what was drawn. It must be
    /// playable before it is played; otherwise the failure would look like a wrong effect.
    /// </summary>
    private static void Play(HeadlessBattle battle, int id)
    {
        var hero = battle.Center.BattleDataPlayer;
        var card = hero.AddHandCard(BattleData_Card.CreateCard(id, hero)!)!;
        Assert.Contains(card, battle.GetPlayableCards());
        battle.Play(card);
    }

    private static string Changes(int potion, Action<HeadlessBattle> act, int deck = RaiseCover, int copies = 12, int rune = 0)
    {
        using var game = OnMap();
        Hero.cards.Clear();
        // Twelve copies give three cards in the hand and nine in the deck, whichever are drawn.
        Hero.cards.Add(deck, copies);
        (Hero.level, Hero.hp, Hero.maxhp, Hero.action, Hero.cardNum, Hero.StartHandNumber, Hero.maxDizziness) = (9, 100, 400, 3, 3, 3, 999);
        HeroExtern.AddBuffCount(Hero, new() { buff = new() { buff = BuffLogicManager.Poison, layer = 2 }, count = 1, isNeedAppearInBoss = 1 });
        Hero.EquipRunes.AddRange(rune > 0 ? [rune] : []);
        // The potion is granted before the battle is built from the hero; the tests then use the
        // last usable skill.
        if (potion > 0)
        {
            HeroExtern.GrantSkill(Hero, potion, null);
        }

        using var battle = new HeadlessBattle(new BattleFight(Run.Floor.boss));
        var (hero, foe) = (battle.Center.BattleDataPlayer, battle.Center.BattleDataMonster);
        foe.ClearAllBuff();
        (foe.heroData.hp, foe.heroData.maxhp, foe.heroData.maxDizziness) = (50, 100, 999);
        battle.Start();
        // The foe's own cards are removed only after Start, so that none drawn at the start
        // remains, and two chops take their place.
        foe.cardHands.Clear();
        foe.cardDecks.Clear();
        foe.AddHandCard(BattleData_Card.CreateCard(Chop, foe)!);
        foe.AddHandCard(BattleData_Card.CreateCard(Chop, foe)!);

        // Measured after all preparation, so that only the action's own effects show up.
        var before = Measure();
        act(battle);
        // Zip pairs values by position, which works because both measurements list the same names
        // in the same order.
        var differences = Measure().Zip(before).Where(pair => pair.First != pair.Second);
        // The format writes the sign in both directions: a foe going from 50 to 30 gives "foe-20",
        // and a shield going from 0 to 4 gives "shield+4".
        return string.Join(' ', differences.Select(pair => $"{pair.First.Name}{pair.First.Value - pair.Second.Value:+0;-0}"));

        (string Name, int Value)[] Measure() =>
        [
            ("life", hero.heroData.hp), ("foe", foe.heroData.hp), ("shield", hero.GetShieldLayer()), ("hand", hero.HandNum), ("mana", hero.Mp),
            ("strength", hero.getBuffLayer(2001)), ("poison", hero.getBuffLayer(BuffLogicManager.Poison)),
            ("limp", foe.getBuffLayer(2006)), ("burning", foe.getBuffLayer(2005)), ("venom", foe.getBuffLayer(BuffLogicManager.Poison)),
        ];
    }
}
