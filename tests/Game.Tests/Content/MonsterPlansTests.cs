/*
 * Fights one monster at a time in a headless battle and checks that its special rule shows in the
 * figures afterwards. Some tests go through Play, which turns a line of words into cards and
 * turns, then writes the asked figures back as "name=value" text to be compared. Others call Start
 * and drive the battle themselves, when they need to look at it between turns, and the last test
 * reads only the monster table. The game state is global, so a TestGame must be alive before Start
 * is called and until the battle is done with. Start seeds the random generators alike on each
 * call, which lets one test compare two separate fights.
 */
namespace Dusmere.Game.Tests.Content;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.QellData;
using Dusmere.Simulator;
using Xunit;

/// <summary>The rule that makes each creature what it is, played with the real cards.</summary>
public sealed class MonsterPlansTests
{
    /// <summary>
    /// Both the life the hero starts with and his maximum. "lost", "hurt" and "torn" are measured
    /// against it, so it must stay the value that Start puts into HeroData.
    /// </summary>
    private const int Life = 500;
    private const int Chop = 101;
    private const int Guard = 105;
    /// <summary>
    /// Has to equal the shield that one Guard card gives, as Knowing_the_weakness_saves_life uses
    /// it to take the effect of shields out of its comparison.
    /// </summary>
    private const int ShieldOfGuard = 5;
    private const int Strength = 2001;
    private const int Burning = 2005;
    private const int StuckFeet = 949022;
    private const int PurpleRage = 999031;

    /// <summary>
    /// The expected text is also passed to Play as the question: only the names before "=" are used
    /// there, and the values are measured anew. A number as a name asks for the layers of that buff
    /// on the monster. So 1101 with "end" and "hurt=1 911011=1" says that one monster turn costs
    /// the hero life and leaves one layer of 911011.
    /// </summary>
    [Theory]
    [InlineData(1101, "end", "hurt=1 911011=1")]
    [InlineData(1102, "chop chop", "poison=2")]
    [InlineData(1103, "end end", "hurt=0")]
    [InlineData(1103, "end end end", "hurt=1")]
    [InlineData(1108, "chop chop", "911081=1")]
    [InlineData(2101, "end", "cards=8 2001=0")]
    [InlineData(2101, "end end end", "cards=7 2001=2")]
    [InlineData(2104, "end end end end", "over=0")]
    [InlineData(2104, "end end end end end end", "over=1 won=1")]
    [InlineData(2105, "chop chop chop end", "hurt=1 921051=0")]
    [InlineData(2901, "chop chop", "cards=9")]
    [InlineData(3101, "chop chop", "damage=6")]
    [InlineData(3103, "chop chop", "damage=6 lost=6")]
    [InlineData(3103, "guard guard guard guard guard guard end", "shield=0")]
    [InlineData(3105, "chop chop chop", "hurt=0")]
    [InlineData(3105, "chop chop chop chop", "hurt=1")]
    [InlineData(3901, "end chop", "damage=0")]
    [InlineData(5901, "kill kill", "over=0")]
    [InlineData(5901, "kill kill kill", "over=1 won=1")]
    [InlineData(5902, "end end end end end end end end end end", "over=1 won=0")]
    [InlineData(6202, "end", "gold=35")]
    [InlineData(1111, "end end end", "hurt=0")]
    [InlineData(1111, "wound chop end", "hurt=1")]
    [InlineData(1902, "end end end", "action=29")]
    [InlineData(1902, "end end guard end", "action=30")]
    [InlineData(2109, "end guard guard end", "1=10 hurt=1")]
    [InlineData(2110, "chop", "damage=4")]
    [InlineData(2902, "guard guard end", "burning=2")]
    [InlineData(3108, "chop chop chop chop chop", "hurt=0")]
    [InlineData(3108, "chop chop chop chop chop chop", "hurt=1 931082=0")]
    [InlineData(3110, "chop chop chop chop chop chop chop", "damage=35")]
    [InlineData(3110, "chop chop chop chop chop chop end chop", "damage=41")]
    [InlineData(3112, "end guard guard", "shield=4")]
    [InlineData(3114, "chop chop chop chop chop", "hurt=0")]
    [InlineData(3114, "chop chop chop chop chop chop", "hurt=1")]
    [InlineData(3114, "wound chop chop chop chop", "931141=2 2001=2 hurt=0")]
    [InlineData(3114, "wound chop chop chop chop chop", "hurt=1")]
    [InlineData(3902, "end chop chop chop", "damage=15")]
    [InlineData(3902, "end end chop chop chop", "damage=27")]
    [InlineData(4104, "chop chop chop end chop", "damage=12")]
    [InlineData(4902, "spend end spend end", "stuck=2")]
    [InlineData(4902, "spend end end", "stuck=0")]
    [InlineData(5904, "end", "torn=1")]
    [InlineData(5904, "chop chop chop chop chop chop chop chop", "959001=1 lost=0")]
    [InlineData(5904, "chop chop chop chop chop chop chop chop chop chop", "959001=1 lost=12")]
    [InlineData(5904, "chop chop end", "959001=9")]
    [InlineData(5904, "chop chop chop chop chop chop chop chop fall rise", "959001=9")]
    [InlineData(5904, "guard guard end", "torn=0")]
    [InlineData(6131, "chop chop chop", "damage=12")]
    [InlineData(7006, "kill", "over=0")]
    [InlineData(7006, "kill kill", "over=1 won=1")]
    [InlineData(3107, "chop chop chop end", "grave=2")]
    [InlineData(4107, "end guard", "941071=1")]
    [InlineData(1501, "chop chop", "damage=4")]
    [InlineData(1507, "chop", "action=28")]
    [InlineData(2501, "chop", "cards=11")]
    [InlineData(4501, "chop", "poison=1")]
    [InlineData(1101, "end end stun", "911011=0")]
    [InlineData(1107, "keep keep end", "cards=9")]
    [InlineData(2102, "chop", "burning=0")]
    [InlineData(2102, "end end chop", "burns=1")]
    [InlineData(2103, "end end end end", "hurt=1 921031=3")]
    [InlineData(2105, "chop chop stun", "921051=1")]
    [InlineData(2106, "end end", "cards=10 hurt=1")]
    [InlineData(2108, "end end", "921081=2")]
    [InlineData(2108, "end end end end end end end end end", "over=0")]
    [InlineData(2108, "end end end end end end end end end end", "over=1 won=1")]
    [InlineData(3104, "keep keep end", "dearer=1")]
    [InlineData(3106, "keep keep end", "frozen=1")]
    [InlineData(3109, "stun", "931091=0")]
    [InlineData(3109, "end end", "hurt=1 931091=0")]
    [InlineData(4102, "end stun", "poison=0")]
    [InlineData(4103, "end end stun", "941032=0")]
    [InlineData(4106, "end", "damage=0")]
    [InlineData(4901, "keep keep end", "frozen=1")]
    [InlineData(6104, "keep end", "curses=1")]
    [InlineData(6121, "end", "cards=9")]
    [InlineData(6141, "end keep keep keep end", "hand=1")]
    [InlineData(6202, "end end end end end end end end", "gold=5")]
    [InlineData(7001, "end end stun", "970011=0")]
    [InlineData(1504, "stun", "strong=1")]
    [InlineData(1503, "end", "shielded=1")]
    [InlineData(2502, "end end", "strong=0")]
    [InlineData(2502, "end end end", "strong=1")]
    [InlineData(2508, "end", "burns=1")]
    [InlineData(2509, "keep keep end", "frozen=1")]
    [InlineData(4504, "chop", "damage=5")]
    [InlineData(8101, "end", "damage=14 hurt=1")]
    [InlineData(8102, "kill", "over=0")]
    [InlineData(8102, "stun kill", "over=1 won=1")]
    [InlineData(8103, "chop chop chop", "981031=1")]
    public void Monsters_keep_their_word(int monster, string plays, string results) =>
        Assert.Equal(results, Play(monster, plays, results));

    /// <summary>
    /// The same plays are run in two fresh fights, once without and once with the killing card. If
    /// the first gives "lost=12", the second must give "won=1 lost=12", so the last card may win
    /// the fight but must not cost the hero any further life.
    /// </summary>
    [Theory]
    [InlineData(1104, "end")]
    [InlineData(3105, "chop chop chop")]
    [InlineData(3107, "end")]
    [InlineData(3108, "chop chop chop chop chop")]
    [InlineData(3114, "chop chop chop chop chop")]
    [InlineData(4103, "end chop chop chop")]
    [InlineData(5903, "chop")]
    [InlineData(5904, "chop chop chop chop chop chop chop chop")]
    public void No_sign_answers_the_card_that_fells_its_bearer(int monster, string before) =>
        Assert.Equal($"won=1 {Play(monster, before, "lost=")}", Play(monster, before + " kill", "won= lost="));

    /// <summary>By more than the shields of the careful way hold back, so that the plan is what makes the difference.</summary>
    [Theory]
    [InlineData(1110, "end", "guard end")]
    [InlineData(2105, "chop chop chop end", "chop end")]
    [InlineData(3111, "chop end", "chop chop end")]
    [InlineData(3113, "end end", "end guard end")]
    [InlineData(3113, "end end spend end", "end end end")]
    [InlineData(3107, "end chop", "end guard")]
    [InlineData(3115, "spend end", "end")]
    [InlineData(3115, "end end wound end", "end end end")]
    [InlineData(4103, "end chop chop chop chop", "end chop chop chop")]
    [InlineData(4105, "end chop chop", "end chop")]
    [InlineData(5903, "chop chop chop", "chop guard chop")]
    [InlineData(1105, "end end", "end chop chop end")]
    [InlineData(1109, "wound end", "end")]
    [InlineData(2111, "end", "wound end")]
    [InlineData(3102, "end chop chop chop chop chop chop end", "end end")]
    [InlineData(3106, "keep keep end", "end")]
    [InlineData(4101, "keep keep keep end", "end")]
    [InlineData(4901, "keep keep end", "end")]
    [InlineData(7005, "end end", "end chop chop end")]
    [InlineData(8104, "end", "keep keep end")]
    public void Knowing_the_weakness_saves_life(int monster, string careless, string careful)
    {
        // Shields are added back to the careful loss only if that way ends with a monster turn.
        // For "guard end", a loss of 10 counts as 15, so the careless way must lose at least 16.
        // In "end guard" the shield comes after the last blow and has held nothing back, so
        // nothing is added.
        int shields = careful.Split(' ').Count(play => play == "guard") * ShieldOfGuard;
        // The upper bound is the careless loss less one, so an equal loss fails, and so does a
        // careless way that costs nothing.
        Assert.InRange(Lost(careful) + (careful.EndsWith("end", StringComparison.Ordinal) ? shields : 0), 0, Lost(careless) - 1);

        // Each call plays a whole new fight and takes the number out of text such as "lost=12".
        int Lost(string plays) => Play(monster, plays, "lost=").Split('=')[1].ToInt();
    }

    /// <summary>Only what says that life is lost goes past a shield. These work their blows out from the state of the fight.</summary>
    [Theory]
    [InlineData(2105, "chop chop wall end")]
    [InlineData(3107, "chop chop end wall end")]
    [InlineData(4101, "keep wall end")]
    [InlineData(4106, "wall end")]
    [InlineData(4902, "wall end")]
    [InlineData(7005, "wall end")]
    public void A_shield_takes_up_what_is_called_damage(int monster, string plays)
    {
        // The first check proves that the monster does hurt an unshielded hero; without it the
        // second could pass for a monster that never strikes. The blank is removed with the word,
        // because an empty word left between two blanks would be played as a chop.
        Assert.Equal("hurt=1", Play(monster, plays.Replace("wall ", "", StringComparison.Ordinal), "hurt="));
        Assert.Equal("hurt=0", Play(monster, plays, "hurt="));
    }

    [Theory]
    [InlineData(1105)]
    [InlineData(2105)]
    [InlineData(7005)]
    [InlineData(8103)]
    public void The_numbers_above_a_monster_add_up_to_what_its_turn_takes(int monster)
    {
        // The battle is driven by hand here, because the foretold figures have to be read between
        // the simulation and the turn itself.
        using var game = new TestGame();
        using var battle = Start(monster);
        var (player, enemy) = (battle.Center.BattleDataPlayer, battle.Center.BattleDataMonster);
        for (int turn = 0; turn < 3; turn++)
        {
            int before = player.heroData.hp;
            // The copy keeps hold of the cards that the monster is about to play. Their
            // RealDamagePoint is summed after SimulateTurn and before EndTurn, so that the figure
            // is the one foretold for this turn.
            var hand = enemy.GetHandCardCopy();
            CardSimulationManager.SimulateTurn(enemy);
            int told = hand.Sum(card => card.RealDamagePoint);
            battle.EndTurn();
            // Compares with the life lost in this turn alone, since the starting value is read
            // again on each pass. The match must hold for three turns in a row, so effects that
            // build up from turn to turn are covered as well.
            Assert.Equal(told, before - player.heroData.hp);
        }
    }

    [Fact]
    public void Every_fight_ends_even_for_a_hero_who_has_burnt_all_his_cards()
    {
        using var game = new TestGame();
        // The query is lazy: the fights are not run until ToList is called in the assertion, while
        // the TestGame is still alive. What comes out is the ids of the monsters whose fight did
        // not end, so a failure names them.
        var endless = Catalogue.Monsters().Select(static row => row.ID).Where(static monster =>
        {
            using var battle = Start(monster);
            var player = battle.Center.BattleDataPlayer;
            // A fifth of the usual life, with hand and deck empty, leaves the hero nothing to win
            // with. The monster's own turns must bring the fight to an end.
            player.heroData.hp = 100;
            player.cardHands.Clear();
            player.cardDecks.Clear();
            // A hundred turns is the bound that counts as endless. Either outcome will do, as
            // IsOver does not ask who has won.
            for (int turn = 0; turn < 100 && !battle.IsOver; turn++)
            {
                battle.EndTurn();
            }

            return !battle.IsOver;
        });

        Assert.Empty(endless.ToList());
    }

    [Theory]
    [InlineData(2902, "card_gavel_2")]
    [InlineData(2902, "card_drown_him_out_2")]
    [InlineData(3111, "card_glue_2")]
    [InlineData(3511, "card_glue_2")]
    public void One_card_a_turn_keeps_no_monster_still_for_ever(int monster, string name)
    {
        using var game = new TestGame();
        using var battle = Start(monster);
        var (player, enemy) = (battle.Center.BattleDataPlayer, battle.Center.BattleDataMonster);
        // The card is looked up by its name in the real tables, and First throws if no row bears
        // that name. The chooser set next takes the first offered card whose conditions do not fit
        // the monster, because false sorts before true in MinBy. If they all fit, it takes the
        // first one.
        int card = ConfigureManager.Instance.GetAllCard()!.Values.First(row => row.name == name).id;

        // The seesaw tips with the card that is being played: its other brother is about to come.
        battle.Stage.Chooser = (_, offered, _) => [offered.MinBy(other => other.AreConditionsFit(enemy))!];
        // The monster is healed before each card so that it cannot die in the ten turns. The test
        // is about whether one card a turn can keep it from striking, not about who wins.
        for (int turn = 0; turn < 10; turn++)
        {
            enemy.heroData.hp = enemy.heroData.maxhp;
            player.AddBuff(PurpleRage, 2);
            battle.Play(player.AddHandCard(BattleData_Card.CreateCard(card, player)!)!);
            battle.EndTurn();
        }

        // The hero must have lost at least 50 of his 500 life over the ten turns, so he may end
        // with 450 at most. A fallen hero at 0 passes too.
        Assert.InRange(player.heroData.hp, 0, Life - 50);
    }

    /// <summary>A figure too many in a row makes a fight without end. Those of the tutorial have a life of their own kind.</summary>
    [Fact]
    public void No_monster_has_more_than_three_times_the_mean_life_of_the_others_of_its_type_and_level()
    {
        // Compares each monster with the mean of its kin without itself, multiplied out to avoid a
        // division. With lives of 40, 50 and 300, the last gives 300 * 2 = 600 against 3 * 90 =
        // 270 and is reported, while 135 in its place gives 270 and is still allowed. A monster
        // alone in its group compares 0 with 0 and passes.
        var giants = Catalogue.Monsters().Where(static row => row.ID is < 8000 or > 8100).GroupBy(static row => (row.type, row.level))
            .SelectMany(static kin => kin.Where(row => row.hp * (kin.Count() - 1) > 3 * (kin.Sum(static other => other.hp) - row.hp)));

        Assert.Empty(giants.Select(static row => (row.ID, row.hp)));
    }

    /// <summary>
    /// Sets up the shared state in the order the battle needs it: tables, random seeds and hero
    /// come before the battle is built. The caller must already hold a TestGame and has to dispose
    /// the battle returned. The deck of eight cards is where "cards" starts from.
    /// </summary>
    private static HeadlessBattle Start(int monster)
    {
        ConfigureManager.ShareTables();
        RandManager.Instance.replaceSysRandom(new SeededRandom(1));
        GlobalRandom.Current.Seed(1);
        PlayerData.Instance.heroData = new HeroData
        {
            job = 1,
            hp = Life,
            maxhp = Life,
            action = 30,
            coin = 50,
            cardNum = 1,
            maxHandCard = 10,
            cards = { 105, 105, 105, 105, 105, 105, 105, 105 },
        };
        var battle = new HeadlessBattle(new BattleFight(monster));
        battle.Start();
        return battle;
    }

    /// <summary>
    /// "chop" strikes for 6, "guard" shields for 5, "kill" strikes for everything that is left, "end" gives the monster its turn.
    /// "wound" leaves the monster just under half its life, "spend" the hero without action points. "keep" puts a card into his
    /// hand, "wall" gives him more shield than any blow takes, "stun" is a chop that fills the monster's meter. "fall" is a chop with
    /// his last life, "rise" lets him go on after a defeat.
    /// </summary>
    private static string Play(int monster, string plays, string asked)
    {
        using var game = new TestGame();
        // Logged errors and exceptions are gathered from before the battle starts, so that one
        // raised while it is being set up fails the row as well.
        var errors = new List<string>();
        EngineConsole.Current.OutputEnabled = false;
        EngineConsole.Current.MessageLogged += (text, _, kind) =>
        {
            if (kind is LogKind.Error or LogKind.Exception)
            {
                errors.Add(text);
            }
        };
        using var battle = Start(monster);
        var (player, enemy) = (battle.Center.BattleDataPlayer, battle.Center.BattleDataMonster);
        // The meter's maximum stays at 0 until a "stun" sets it to 1. It is not put back
        // afterwards, so the plays that follow a "stun" run with 1.
        enemy.heroData.maxDizziness = 0;
        foreach (string play in plays.Split(' '))
        {
            // Cases that end in continue are done by themselves. Those that end in break only
            // prepare the fight, and then go on to the card played below the switch.
            switch (play)
            {
                case "end":
                    battle.EndTurn();
                    continue;
                case "wound":
                    // Integer division, then one less, so the result lies under half for odd
                    // maxima too: 45 gives 21 and 40 gives 19.
                    enemy.heroData.hp = (enemy.heroData.maxhp / 2) - 1;
                    continue;
                case "spend":
                    player.Action = 0;
                    continue;
                case "keep":
                    // The card is added but not played, so it is still in hand when the monster's
                    // turn comes.
                    player.AddHandCard(BattleData_Card.CreateCard(Chop, player)!);
                    continue;
                case "rise":
                    battle.Center.Events.Raise(new BattleEventPlayerReliveOpera(1));
                    battle.Stage.Run();
                    continue;
                case "wall":
                    // Each guard passes the same check as any other card, so one that cannot be
                    // played adds no shield. At 5 each, twenty of them come to 100 at most before
                    // other effects.
                    for (int i = 0; i < 20; i++)
                    {
                        PlayCard(Guard);
                    }

                    continue;
                case "fall":
                    // Only the hero's life is set here. The chop that follows is what the
                    // monster's rule answers, and that answer may then fell him.
                    player.heroData.hp = 1;
                    break;
                case "stun":
                    enemy.heroData.maxDizziness = 1;
                    break;
                case "kill":
                    // With 1 life and no shield left, a chop of 6 is enough. The shield is cleared
                    // by adding its own number of layers as a negative. The fight need not be over
                    // afterwards: 5901 stands up to two of these and falls at the third.
                    enemy.heroData.hp = 1;
                    enemy.AddBuff(BuffLogicManager.Shield, -enemy.GetShieldLayer());
                    break;
            }

            // Any word without a case of its own also ends up here as a chop.
            PlayCard(play == "guard" ? Guard : Chop);
        }

        // Checked before the figures are read, so each fight played through here must also run
        // without a logged error, whatever its row asks for.
        Assert.Empty(errors);
        // Rebuilds the asked text in its own order with fresh values. "won= lost=" is a valid
        // question, since whatever stands after "=" is dropped.
        return string.Join(' ', asked.Split(' ').Select(result => $"{result.Split('=')[0]}={Measure(result.Split('=')[0])}"));

        // Puts a new card into the hand and plays it if the rules allow. The simulation has to
        // come first, because IsCanPlay is asked of the card's Result. A card that is refused
        // stays in hand without an error, and some rows count on that to show that a monster
        // forbids a play.
        void PlayCard(int id)
        {
            var card = player.AddHandCard(BattleData_Card.CreateCard(id, player)!)!;
            CardSimulationManager.Simulate(card, isFilterSpecialWhenSimulator: true);
            if (card.Result.IsCanPlay())
            {
                battle.Play(card);
            }
        }

        // "damage" and "lost" are net figures: healing lowers them, and life set by "wound" or
        // "kill" counts as damage. Where the amount does not matter, a name gives only 1 or 0, as
        // "burns" does beside "burning". A name not listed must be a buff number and is read from
        // the monster, so a misspelt word throws in int.Parse.
        string Measure(string name) => (name switch
        {
            "lost" => Life - player.heroData.hp,
            "damage" => enemy.heroData.maxhp - enemy.heroData.hp,
            "poison" => player.getBuffLayer(BuffLogicManager.Poison),
            "shield" => player.getBuffLayer(BuffLogicManager.Shield),
            "burning" => player.getBuffLayer(Burning),
            "stuck" => player.getBuffLayer(StuckFeet),
            "action" => player.Action,
            "torn" => player.heroData.maxhp < Life ? 1 : 0,
            "hurt" => player.heroData.hp < Life ? 1 : 0,
            "burns" => int.Sign(player.getBuffLayer(Burning)),
            "strong" => int.Sign(enemy.getBuffLayer(Strength)),
            "shielded" => int.Sign(enemy.GetShieldLayer()),
            "frozen" => player.cardHands.Any(card => card.IsFrozen) ? 1 : 0,
            "dearer" => player.cardHands.Any(card => card.TempActionCost > 1) ? 1 : 0,
            "curses" => player.cardHands.Count(card => card.config.name == "card_curse_smudge"),
            "hand" => player.HandNum,
            "grave" => player.GraveNum,
            "cards" => player.AllCardNum,
            "gold" => player.heroData.coin,
            "over" => battle.IsOver ? 1 : 0,
            "won" => battle.IsWon ? 1 : 0,
            _ => enemy.getBuffLayer(int.Parse(name, CultureInfo.InvariantCulture)),
        }).ToString(CultureInfo.InvariantCulture);
    }
}
