/*
 * Plays the same short battle twice, with a rune and without it, and compares the figures of the
 * two runs. Fight plays three cards a turn against a boss that has none, and Wait lets turns pass
 * against the beetle. Both return named figures, which Differences turns into a text such as
 * "shield+6", or an empty one when nothing changed. The result speaks for the rune only if all
 * else is equal in both runs, so no other part of the set-up may depend on it.
 */
namespace Dusmere.Game.Tests.Run;

using System.Linq;
using Xunit;
using static Dusmere.Game.Tests.Run.RunGame;

public sealed class CommonRuneTests
{
    /// <summary>
    /// Ids from the game's tables: Chop and RaiseCover are cards, Poison, Strength and Limp are
    /// buffs, and Beetle is a monster.
    /// </summary>
    private const int Chop = 101;
    private const int RaiseCover = 105;
    private const int Poison = 68;
    private const int Strength = 2001;
    private const int Limp = 2006;
    private const int Beetle = 1105;

    /// <summary>
    /// Two turns of three such cards, for a poisoned hero at a quarter of his life, against a battered boss without cards:
    /// what differs from the same fight without the rune.
    /// </summary>
    [Theory]
    [InlineData("cork", Chop, "shield+6")]
    [InlineData("cork", RaiseCover, "")]
    [InlineData("snow_globe", Chop, "")]
    [InlineData("tack", Chop, "foe-6")]
    [InlineData("tack", 10073, "")]
    [InlineData("match", Chop, "foe-5")]
    [InlineData("match", RaiseCover, "")]
    [InlineData("winding_key", Chop, "spare+1")]
    [InlineData("penny", Chop, "gold+6")]
    [InlineData("notebook", Chop, "exp+1")]
    [InlineData("blotter", Chop, "life+3")]
    [InlineData("clover", Chop, "dodge+10")]
    [InlineData("red_crayon", Chop, "shield+6")]
    [InlineData("blue_tape", RaiseCover, "foe-12")]
    [InlineData("blue_tape", Chop, "")]
    [InlineData("rubber_band", Chop, "foe-10")]
    [InlineData("patch", Chop, "shield+8")]
    [InlineData("paper_knife", Chop, "foe-14")]
    [InlineData("marble", Chop, "foe-6")]
    [InlineData("pinwheel", Chop, "hand+3")]
    [InlineData("desk_bell", Chop, "foe-18")]
    [InlineData("tin_soldier", RaiseCover, "foe-12")]
    [InlineData("seal", RaiseCover, "strength+2")]
    [InlineData("jack_in_box", Chop, "spare+2")]
    [InlineData("spectacles", Chop, "hand+3")]
    [InlineData("gold_sticker", 10073, "foe-18")]
    [InlineData("gold_sticker", Chop, "")]
    [InlineData("abacus", 10073, "shield+12")]
    [InlineData("abacus", Chop, "")]
    [InlineData("kaleidoscope", Chop, "spare+2")]
    [InlineData("hardcover", Chop, "shield+6")]
    [InlineData("sprout", Chop, "foe-3")]
    [InlineData("paperweight", Chop, "foe-12")]
    public void A_rune_does_in_a_fight_what_it_says(string rune, int card, string changes) =>
        Assert.Equal(changes, Differences(Fight("rune_" + rune, card), Fight(null, card)));

    /// <summary>
    /// A hero with 100 gold plays nothing against the beetle, which plays two cards a turn and keeps its shield:
    /// what the rune has changed after so many turns.
    /// </summary>
    [Theory]
    [InlineData("alarm_clock", 2, "")]
    [InlineData("alarm_clock", 5, "foe-18")]
    [InlineData("sandpaper", 2, "foe-8")]
    [InlineData("ferule", 2, "foe-8")]
    [InlineData("clay_pig", 2, "strength+2")]
    [InlineData("flypaper", 0, "frozen+1")]
    public void A_rune_waits_for_its_moment(string rune, int turns, string changes) =>
        Assert.Equal(changes, Differences(Wait("rune_" + rune, turns), Wait(null, turns)));

    /// <summary>
    /// Figures are paired by position, not by name, so both arrays must list the same names in the
    /// same order. A foe at 194 with the rune and at 200 without it gives "foe-6"; several changes
    /// are parted by a space.
    /// </summary>
    private static string Differences((string Name, int Value)[] with, (string Name, int Value)[] without) =>
        string.Join(' ', with.Zip(without)
            .Where(pair => pair.First != pair.Second)
            .Select(pair => $"{pair.First.Name}{pair.First.Value - pair.Second.Value:+0;-0}"));

    private static (string Name, int Value)[] Wait(string? rune, int turns)
    {
        using var game = OnMap();
        (Hero.hp, Hero.maxhp, Hero.coin) = (900, 900, 100);
        // For the run without a rune the name is null, which matches no named row, so nothing is
        // equipped.
        Hero.EquipRunes.AddRange(Tables.runeConfig.Values.Where(row => row.name == rune).Select(row => row.ID));
        using var battle = new HeadlessBattle(new BattleFight(Beetle));
        var (hero, foe) = (battle.Center.BattleDataPlayer, battle.Center.BattleDataMonster);
        foe.heroData.maxDizziness = 999;
        battle.Start();
        // With 0 turns the loop is skipped and the figures show what the start of the battle alone
        // has done, as in the flypaper case.
        for (int turn = 0; turn < turns; turn++)
        {
            battle.EndTurn();
        }

        // The foe's shield is added to its life, since damage that only wears down the shield
        // would not show in the life.
        return
        [
            ("foe", foe.heroData.hp + foe.GetShieldLayer()),
            ("strength", hero.getBuffLayer(Strength)),
            ("frozen", foe.cardHands.Count(card => card.IsFrozen)),
        ];
    }

    private static (string Name, int Value)[] Fight(string? rune, int card)
    {
        using var game = OnMap();
        // With nothing but the tested card in the deck, the order of drawing cannot change what is
        // played.
        Hero.cards.Clear();
        Hero.cards.Add(card, 12);
        (Hero.hp, Hero.maxhp, Hero.action, Hero.cardNum, Hero.StartHandNumber, Hero.maxDizziness) = (100, 400, 3, 3, 3, 999);
        Hero.EquipRunes.AddRange(Tables.runeConfig.Values.Where(row => row.name == rune).Select(row => row.ID));
        HeroExtern.AddBuffCount(Hero, new() { buff = new() { buff = Poison, layer = 2 }, count = 1, isNeedAppearInBoss = 1 });
        using var battle = new HeadlessBattle(new BattleFight(Run.Floor.boss));
        var (hero, boss) = (battle.Center.BattleDataPlayer, battle.Center.BattleDataMonster);
        // Buffs the boss brings along would blur the figures. Its 200 of 1000 life leaves room for
        // gains as well as losses.
        boss.ClearAllBuff();
        (boss.heroData.hp, boss.heroData.maxhp, boss.heroData.maxDizziness) = (200, 1000, 999);
        battle.Start();
        // Emptied after the start, so that cards already dealt go too and the boss has nothing to
        // play.
        boss.cardHands.Clear();
        boss.cardDecks.Clear();

        // The first three are sums over both turns, with action and hand read before the turn
        // ends. Limp is read once, before any card is played.
        int spare = 0, hand = 0, shield = 0, limp = boss.getBuffLayer(Limp);
        // Adds up the shield standing when the monster's round begins, so a shield that is 3
        // higher in both turns reads as "shield+6".
        battle.Center.Events.AddListener<BattleEventMonsterRoundStart>(_ => shield += hero.GetShieldLayer());
        for (int turn = 0; turn < 2; turn++)
        {
            for (int i = 0; i < 3; i++)
            {
                // The list is fetched anew for each play and must not be empty, so the hero has to
                // be able to play three cards a turn.
                battle.Play(battle.GetPlayableCards()[0]);
            }

            (spare, hand) = (spare + hero.Action, hand + hero.HandNum);
            battle.EndTurn();
        }

        // The flee rate is a fraction, so 0.1 more reads as "dodge+10". Strength is given as 0 in
        // fights with Chop, where it can show only through the other figures.
        return
        [
            ("life", hero.heroData.hp), ("foe", boss.heroData.hp), ("shield", shield),
            ("spare", spare), ("hand", hand), ("gold", hero.heroData.coin), ("limp", limp),
            ("exp", battle.Center.Result.rewardExpNum), ("dodge", (int)float.Round(hero.heroData.fleeRate * 100)),
            ("strength", card == Chop ? 0 : hero.getBuffLayer(Strength)),
        ];
    }
}
