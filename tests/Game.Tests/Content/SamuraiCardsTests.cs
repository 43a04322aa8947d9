/*
 * Checks the samurai's cards, runes, skills and drills with scripted battles, each given as a
 * string of plays and a string of expected values. All three theories go through
 * Cards_do_what_they_say, which gives him his runes, begins the battle and hands the remaining
 * words to the inherited Check. That is why the constructor doesn't call Begin: a rune has to be
 * there when the battle starts. Act adds words that set up a hand, a deck or his luck, and Measure
 * adds readings for this hero; other words and names go to the base class.
 */
namespace Dusmere.Game.Tests.Content;

using System;
using System.Linq;
using Dusmere.Game;
using Dusmere.QellData;
using Xunit;

/// <summary>Plays the real cards: his two spirits, critical hits and the riposte.</summary>
public sealed class SamuraiCardsTests : HeroRowsTests
{
    /// <summary>
    /// The deck is six copies of card 15001, the one that playableReds counts. A critical hit
    /// multiplies damage by 1.5, which the rows rely on: red_plum deals 8, and 12 after lucky. Life
    /// of 80 out of 100 leaves room for healing, as in the red_spider_lily_2 row that ends at 92.
    /// The battle isn't begun here but in the test method, after the runes.
    /// </summary>
    public SamuraiCardsTests()
        : base("samurai", static () => new HeroData
        {
            job = 3,
            hp = 80,
            maxhp = 100,
            action = 30,
            mp = 3,
            cardNum = 1,
            StartHandNumber = 2,
            maxHandCard = 10,
            criticalDamage = 1.5f,
            cards = { 15001, 15001, 15001, 15001, 15001, 15001 },
        })
    {
    }

    /// <summary>Runes stand first: he has them before the battle begins.</summary>
    [Theory]
    [InlineData("hand_on_hilt swift_cut swift_cut", "damage=15 keen=0")]
    [InlineData("hand_on_hilt hand_on_hilt hand_on_hilt", "keen=2")]
    [InlineData("leave_blank leave_blank", "keen=2")]
    [InlineData("leave_blank one_stroke", "damage=32 shield=7 keen=0")]
    [InlineData("hand_on_hilt pine_needles", "damage=8 keen=1")]
    [InlineData("sit_still end swift_cut", "damage=12")]
    [InlineData("ink_spring end end end", "keen=2")]
    [InlineData("demon_mask pine_needles end", "damage=16 life=79")]
    [InlineData("life=30 demon_mask pine_needles end", "damage=20 life=30")]
    [InlineData("drink_ink drink_ink", "demon=2 life=72")]
    [InlineData("drink_ink let_it_out", "damage=30 demon=0")]
    [InlineData("red_plum", "damage=8 action=29")]
    [InlineData("lucky red_plum", "damage=12 action=30")]
    [InlineData("lucky swift_cut unlucky red_plum", "action=28")]
    [InlineData("heron gnawed gnawed", "damage=8")]
    [InlineData("still_lake gnawed gnawed", "damage=12")]
    [InlineData("wait_for_moon end", "action=31")]
    [InlineData("wait_for_moon end end", "action=30")]
    [InlineData("drink_ink night_parade end", "action=31")]
    [InlineData("snow_cape flake flake", "shield=8")]
    [InlineData("sit_still", "playableReds=0")]
    [InlineData("sit_still end", "playableReds=2")]
    [InlineData("give_up_edge_2 sit_still_2 end", "playableReds=2 keen=2")]
    [InlineData("leave_blank give_up_edge_2", "shield=18 keen=2 playableReds=0")]
    [InlineData("hand_on_hilt split_bamboo_2 swift_cut swift_cut", "damage=27 keen=0")]
    [InlineData("half_inch_2 half_inch_2", "damage=17 keen=2")]
    [InlineData("hand_on_hilt action=3 one_stroke_2", "damage=45 action=0 keen=0")]
    [InlineData("action=3 wait_for_moon_2", "shield=15 action=0")]
    [InlineData("action=3 wait_for_moon_2 end", "action=33")]
    [InlineData("leave_blank_2", "freeCards=1")]
    [InlineData("last_period_2", "foe_life=974")]
    [InlineData("foe_life=220 last_period_2", "foe_life=0")]
    [InlineData("toss_coin toss_coin_2", "luck=80")]
    [InlineData("red_plum_2", "luck=20 action=29")]
    [InlineData("three_geese end end end", "damage=12")]
    [InlineData("leave_blank paper_rain", "flakes=6 keen=0")]
    [InlineData("hand_on_hilt paper_rain_2", "flakes=3 keen=1")]
    [InlineData("shake_branch_2", "flakes=6 held=6")]
    [InlineData("cicada_shell_2", "flakes=2 held=2 dodge=25")]
    [InlineData("green_deck wind_chime_2", "freeCards=1")]
    [InlineData("ghost_fire ghost_fire_2", "burning=16")]
    [InlineData("drink_ink wash_face_2", "shield=15 keen=2 demon=0")]
    [InlineData("life=30 drink_ink let_it_out_2", "damage=38 demon=2")]
    [InlineData("drink_ink red_spider_lily_2", "damage=16 life=92")]
    [InlineData("heron willow_2", "riposte=24")]
    [InlineData("straw_hat_2 end", "shield=6")]
    [InlineData("straw_hat_2 end end", "shield=0")]
    [InlineData("foe_ready heron_2", "shield=6")]
    [InlineData("still_lake_2 gnawed", "damage=8")]
    [InlineData("heron push_boat", "damage=16")]
    [InlineData("cold_edge_2", "damage=36 keen=0")]
    [InlineData("hand_on_hilt demon_mask_2", "demon=2 keen=0 shield=12")]
    [InlineData("ink_claw_2 ink_claw_2", "damage=31 demon=2")]
    [InlineData("two_faces_2 two_faces_2", "keen=2 demon=2 held=4")]
    [InlineData("snow_cape_2 flake", "flakes=2 shield=4")]
    [InlineData("three_geese end three_geese_2 end", "damage=20 held=5")]
    [InlineData("flake flake blizzard", "damage=23")]
    [InlineData("flake flake flake flake flake flake flake blizzard_2", "damage=63")]
    [InlineData("lower_sleeve_2 end", "keen=1")]
    [InlineData("lower_sleeve_2 foe_strength=5 gnawed", "keen=0")]
    [InlineData("hand_on_hilt_2", "keen=1 held=2")]
    [InlineData("hand_on_hilt hand_on_hilt_2", "keen=2 held=3")]
    [InlineData("sit_still_2", "keen=2 shield=8")]
    [InlineData("wipe_blade_2", "keen=1 held=3")]
    [InlineData("wipe_blade wipe_blade_2", "keen=2 held=4")]
    [InlineData("cut_waterfall_2", "damage=27")]
    [InlineData("foe_shield=7 cut_waterfall_2", "damage=18")]
    [InlineData("leave_blank leave_blank swallow_turn_2", "damage=18 freeCards=1")]
    [InlineData("ink_spring_2 end end end", "keen=2 held=6")]
    [InlineData("dragonfly_2", "held=2")]
    [InlineData("lucky dragonfly_2", "held=3")]
    [InlineData("first_snow_2 first_snow_2", "flakes=6")]
    [InlineData("lucky pine_needles_2", "flakes=2")]
    [InlineData("whetstone_2 whetstone_2 end", "luck=50")]
    [InlineData("life=30 split_hair_2", "edge=430 luck=25")]
    [InlineData("long_winter_2 end end", "flakes=4")]
    [InlineData("long_winter_2 end gnawed", "life=80")]
    [InlineData("life=30 broken_armor_2", "shield=14")]
    [InlineData("foe_life=220 broken_armor_2", "shield=53")]
    [InlineData("drink_ink_2 life=1 gnawed", "life=1 demon=2")]
    [InlineData("drink_ink night_parade_2 end", "action=31 held=4")]
    [InlineData("lucky scabbard_2", "damage=10 shield=10")]
    [InlineData("green_deck green_deck green_deck green_deck fan_guard_2", "together=12")]
    [InlineData("reed_flute_2", "held=3")]
    public void Cards_do_what_they_say(string plays, string results)
    {
        // Words must be parted by exactly one space: a double space would give an empty word, and
        // IsRune reads the first character of each.
        string[] words = plays.Split(' ');
        // Applies the runes while no battle has begun. It picks them from the whole row, whereas
        // the line that calls Check drops only those at the front, so a rune behind another word
        // would be applied here and also be passed on as a play. Hence runes have to lead the row.
        words.Where(IsRune).ToList().ForEach(Act);
        // Begin has to stand between the runes and the plays, so that effects at the start of the
        // battle see the runes.
        Begin();
        // For "+whisk flake flake flake swift_cut", +whisk has been applied by now and Check gets
        // "flake flake flake swift_cut". A row of a single rune, such as +horn, leaves no plays,
        // so it measures what the start of the battle alone has done: 1 demon.
        Check(string.Join(' ', words.SkipWhile(IsRune)), results);
    }

    /// <summary>Each rune once where it acts, and where its condition is easily got wrong also where it doesn't.</summary>
    [Theory]
    [InlineData("+whisk flake flake flake swift_cut", "keen=1")]
    [InlineData("+brush flake end", "keen=1")]
    [InlineData("+brush flake flake flake end", "keen=0")]
    [InlineData("+ink_stick leave_blank gnawed", "life=80")]
    [InlineData("+water_dropper sit_still end", "held=4")]
    [InlineData("+felt hand_on_hilt hand_on_hilt", "damage=4")]
    [InlineData("+scroll sit_still end", "held=4")]
    [InlineData("+guard swift_cut hand_on_hilt swift_cut", "shield=6")]
    [InlineData("+cord leave_blank swift_cut end", "action=31 keen=0")]
    [InlineData("+peg swift_cut hand_on_hilt swift_cut", "luck=5")]
    [InlineData("+collar leave_blank swift_cut", "limp=3")]
    [InlineData("+straw_roll leave_blank swift_cut swift_cut", "flakes=1")]
    [InlineData("+snow_rabbit end", "flakes=2")]
    [InlineData("+icicle flake flake flake flake flake", "damage=26")]
    [InlineData("+clogs heron flake", "riposte=10")]
    [InlineData("+hand_warmer end", "keen=0")]
    [InlineData("+hand_warmer empty_handed end", "keen=1")]
    [InlineData("+frost_window flake hand_on_hilt flake", "damage=10")]
    [InlineData("+plum_card end", "luck=20")]
    [InlineData("+die lucky pine_needles", "shield=3")]
    [InlineData("+fortune lucky swift_cut", "keen=1")]
    [InlineData("+fortune hand_on_hilt lucky swift_cut", "keen=1")]
    [InlineData("+lucky_cat flake lucky pine_needles", "burning=1")]
    [InlineData("+target hand_on_hilt", "edge=160")]
    [InlineData("+horn", "demon=1")]
    [InlineData("+club swift_cut demon_mask swift_cut", "burning=2")]
    [InlineData("+beans drink_ink", "shield=3")]
    [InlineData("+tiger_skin gnawed life=30 gnawed", "damage=6")]
    [InlineData("+blue_lamp drink_ink end", "held=4")]
    [InlineData("+deer_scarer straw_hat straw_hat", "riposte=5")]
    [InlineData("+stone_lamp heron gnawed", "life=80")]
    [InlineData("+raked_sand gnawed", "keen=1")]
    [InlineData("+stepping_stones heron hand_on_hilt heron", "dodge=5")]
    [InlineData("+bamboo_fence gnawed straw_hat gnawed", "damage=5")]
    [InlineData("+whisk flake flake flake flake flake", "keen=1")]
    [InlineData("+mended_bowl end life=30 end", "keen=1")]
    [InlineData("+kettle end end", "action=32")]
    [InlineData("+dumplings gnawed", "life=80")]
    [InlineData("+camellia demon_mask demon_mask", "keen=1")]
    [InlineData("+famous_blade end", "keen=2")]
    [InlineData("+war_banner end", "flakes=2 riposte=4")]
    [InlineData("+tassel end", "keen=1")]
    [InlineData("+rice_ball life=30 end end end", "life=36")]
    [InlineData("+sandals flake end", "action=31")]
    [InlineData("+letter gnawed", "life=77")]
    [InlineData("+rain_doll heron hand_on_hilt heron", "luck=5")]
    [InlineData("+pillbox drink_ink life=30 drink_ink", "shield=5")]
    public void Runes_do_what_they_say(string plays, string results) => Cards_do_what_they_say(plays, results);

    /// <summary>
    /// The two kinds take different ways through the shared method. A drill begins with + and so
    /// counts as a rune, applied before the battle begins; a skill begins with ! and is left among
    /// the plays for Check. The skill rows that expect mana=0 also check that the 3 mana he starts
    /// with is spent.
    /// </summary>
    [Theory]
    [InlineData("!breath", "keen=1 mana=0")]
    [InlineData("!gust", "flakes=3 mana=0")]
    [InlineData("!unmask", "demon=2 held=3")]
    [InlineData("!still", "shield=8 riposte=6")]
    [InlineData("+drill_keen end", "keen=1")]
    [InlineData("+drill_snow end", "flakes=1")]
    [InlineData("+drill_eye end", "luck=10")]
    [InlineData("+drill_answer", "riposte=5")]
    public void Skills_and_drills_do_what_they_say(string plays, string results) => Cards_do_what_they_say(plays, results);

    /// <summary>
    /// The words here prepare a situation that playing cards wouldn't bring about reliably; they
    /// can stand anywhere among the plays.
    /// </summary>
    protected override void Act(string play)
    {
        switch (play)
        {
            // For effects that ask for an empty hand: +hand_warmer end expects no keen, while the
            // same row with this word before the end expects 1.
            case "empty_handed":
                Player.AllHandToGrave();
                break;
            // Puts one card 15055 into the deck at a fixed place rather than a random one, so that
            // rows that depend on the deck come out the same each time. Repeat the word for more
            // copies.
            case "green_deck":
                Player.AddDeckCard(BattleData_Card.CreateCard(15055, Player)!, isRandomPos: false);
                break;
            // Replaces whatever the enemy holds by a single Tickle card, so that a card that looks
            // at the enemy's hand, such as heron_2, meets a known one.
            case "foe_ready":
                Enemy.AllHandToGrave();
                Enemy.AddHandCard(BattleData_Card.CreateCard(Tickle, Enemy)!);
                break;
            // Takes chance out of critical hits by setting the rate to 1 or 0. Both the standard
            // and the current rate are set, so that neither keeps an older value. The row lucky
            // swift_cut unlucky red_plum uses both words to make the first hit critical and the
            // second not. Since luck is read from the standard rate, it would read 100 right after
            // lucky.
            case "lucky" or "unlucky":
                Player.heroData.StandardCritalRate = Player.heroData.CurrentCritalRate = play == "lucky" ? 1 : 0;
                break;
            default:
                base.Act(play);
                break;
        }
    }

    /// <summary>
    /// Rates and factors are fractions, so they are given as whole percents: a criticalDamage of
    /// 1.5 reads as edge=150. They are rounded before the cast, because a cast alone would cut a
    /// float just below a whole number down by one. The playableReds stop at 2, so a row asks
    /// whether at least two can be played and not how many were drawn. The flakes are counted among
    /// all his cards, not just in the hand, and together adds up both hands.
    /// </summary>
    protected override object Measure(string name) => name switch
    {
        "together" => Player.HandNum + Enemy.HandNum,
        "flakes" => Player.GetAllCard().Count(card => card.config.name == "card_samurai_flake"),
        "playableReds" => int.Min(2, Battle.GetPlayableCards().Count(card => card.config.id == 15001)),
        "luck" => (int)MathF.Round(100 * Player.heroData.StandardCritalRate),
        "edge" => (int)MathF.Round(100 * Player.heroData.criticalDamage),
        "dodge" => (int)MathF.Round(100 * Player.heroData.fleeRate),
        _ => base.Measure(name),
    };

    /// <summary>
    /// Looks at the first character alone, so drills written with + count as runes too. The word
    /// must not be empty.
    /// </summary>
    private static bool IsRune(string play) => play[0] == '+';
}
