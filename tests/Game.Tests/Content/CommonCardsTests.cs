/*
 * Runs the cards, curses, potions and runes shared by the heroes in a real battle, using rows of
 * plays and expected results. The constructor describes a hero with twelve potions and starts the
 * battle, anew for each row because xUnit builds a new instance. The inherited Check plays a row
 * and compares the results. Measure adds two names that only these rows need, and other names go
 * to the base class.
 */
namespace Dusmere.Game.Tests.Content;

using System.Linq;
using Dusmere.QellData;
using Xunit;

/// <summary>Plays the real cards, curses, potions and runes that every hero finds.</summary>
public sealed class CommonCardsTests : HeroRowsTests
{
    /// <summary>
    /// The hero comes from a static function, which can't use this instance: it is handed to the
    /// base constructor before the instance is complete. Begin has to wait for the body, when the
    /// base class has its data.
    /// </summary>
    public CommonCardsTests()
        : base("common", static () =>
        {
            // The expected numbers start from these values. Life of 80 out of 100 leaves room to
            // heal and to lose: sharp_edge ends at life=78, and glue at life=100 has nothing to
            // do. With 100 coins, haggle ends at 103, and with 30 actions, strong_tea ends at 32.
            // The potions also depend on the level of 9.
            var hero = new HeroData
            {
                job = 1,
                level = 9,
                hp = 80,
                maxhp = 100,
                mp = 3,
                action = 30,
                coin = 100,
                cardNum = 1,
                maxHandCard = 10,
                cards = { 101, 101, 103, 103 },
            };
            // Gives him one of each potion from 20001 to 20012. The rows about unused potions
            // count on this: potions=12 means nothing was used up, and potions=11 means one was
            // drunk. Another number of potions here would break them.
            hero.skills.AddRange(Enumerable.Range(20001, 12).Select(static potion => new SkillData { id = potion }));
            return hero;
        }) => Begin();

    /// <summary>
    /// Settings such as foe_shield=20 stand before the cards they are meant for, because plays run
    /// from left to right. A colon only puts a card into the hand, so ":chop tear_out" has a chop
    /// to work on, while "chop" plays it. Rows in pairs stand on both sides of a limit: at
    /// foe_life=318 the_end takes 18 life, at 317 it takes 36, and the_end_2 freezes only in the
    /// first case. The ending _2 names a second form of a card, tested separately.
    /// </summary>
    [Theory]
    [InlineData("flip_pages", "held=0 shield=6")]
    [InlineData("flip_pages_2", "shield=6 damage=6")]
    [InlineData("ink_splash ink_splash_2", "poison=8 limp=3")]
    [InlineData("haggle end", "coins=103")]
    [InlineData("hold_up_lamp", "held=1 action=30")]
    [InlineData("slip_away", "shield=9")]
    [InlineData("heads_or_tails_2", "damage=3")]
    [InlineData(":chop :chop half_price", "action=30 freeCards=1")]
    [InlineData(":chop :chop half_price_2", "held=4 freeCards=4")]
    [InlineData("foe_shield=20 look_in_mirror", "shield=20")]
    [InlineData("foe_shield=20 look_in_mirror_2 look_in_mirror", "shield=29")]
    [InlineData("own_poison=2 own_burning=3 swap_seats", "damage=10 poison=2 burning=3 own_poison=0 own_burning=0")]
    [InlineData("own_poison=2 swap_seats_2", "damage=10 poison=2 own_poison=0 foe_held=1")]
    [InlineData("top_up", "held=4")]
    [InlineData("top_up_2", "held=4 action=30")]
    [InlineData("action=1 raise_cover top_up_2", "held=4 action=1")]
    [InlineData("one_more_page end", "damage=2")]
    [InlineData("one_more_page_2", "damage=4")]
    [InlineData("borrowed_hour_2 end", "action=31 held=4")]
    [InlineData("twins", "held=2")]
    [InlineData("dictionary_2", "damage=15 shield=4")]
    [InlineData("chop wastebasket_2 end", "shield=0 held=1")]
    [InlineData(":chop tear_out", "held=1 shield=6")]
    [InlineData(":chop :chop tear_out_2", "held=1 shield=18")]
    [InlineData("end end end paper_ball_2", "damage=24")]
    [InlineData(":chop carbon_paper", "held=5")]
    [InlineData("chop carbon_paper_2", "held=4")]
    [InlineData(":chop all_nighter_2", "action=31 held=2")]
    [InlineData("gift_2", "held=1")]
    [InlineData("soak_2", "limp=8")]
    [InlineData("foe_shield=20 soak_2", "limp=5")]
    [InlineData("lamp_oil_2", "mana=5 shield=5")]
    [InlineData("dictionary", "damage=15")]
    [InlineData("chop wastebasket", "shield=6")]
    [InlineData("chop wastebasket_2", "shield=6")]
    [InlineData("wastebasket_2", "shield=4 held=0")]
    [InlineData("once_upon", "damage=10")]
    [InlineData("once_upon_2 again", "damage=25")]
    [InlineData("raise_cover once_upon_2 again", "damage=20")]
    [InlineData("foe_life=318 the_end", "foe_life=300")]
    [InlineData("foe_life=317 the_end", "foe_life=281")]
    [InlineData("foe_life=318 the_end_2", "foe_life=300 frozen=1")]
    [InlineData("foe_life=317 the_end_2", "foe_life=281 frozen=0")]
    [InlineData("full_stop_2", "damage=7 shield=0 limp=0")]
    [InlineData("action=1 full_stop_2", "damage=7 shield=5 limp=2")]
    [InlineData("oil_umbrella", "shield=7")]
    [InlineData("burning_glass_2 burning_glass_2", "damage=6 burning=8")]
    [InlineData("foe_shield=20 soak", "foe_shield=0 limp=5")]
    [InlineData("sharp_edge", "damage=7 life=78")]
    [InlineData("sharp_edge_2", "damage=7 life=78")]
    [InlineData("raise_cover sharp_edge_2", "damage=7 shield=5 life=80")]
    [InlineData("paper_ball", "damage=6")]
    [InlineData("stapler", "damage=21")]
    [InlineData("ink_over_2 chop", "strength=3 damage=18")]
    [InlineData(":chop :chop all_nighter end", "held=3")]
    [InlineData(":chop :chop all_nighter end end", "held=4")]
    [InlineData(":curse_damp chop", "damage=5")]
    [InlineData(":curse_splinter chop", "damage=6 life=79")]
    public void Cards_do_what_they_say(string plays, string results) => Check(plays, results);

    /// <summary>The hero has level 9.</summary>
    [Theory]
    [InlineData("life=30 !glue", "life=50")]
    [InlineData("foe_life=500 !seal", "foe_life=440")]
    [InlineData("!card", "shield=20")]
    [InlineData("!green_ink", "poison=6")]
    [InlineData("!chili_oil", "burning=8")]
    [InlineData("!strong_tea", "action=32")]
    [InlineData("!mint", "held=3")]
    [InlineData("!starch", "strength=2")]
    [InlineData("!vinegar", "limp=8")]
    [InlineData("own_poison=2 !soap", "shield=12 own_poison=0")]
    [InlineData("!moon_dew", "mana=6")]
    [InlineData("!syrup", "frozen=2")]
    [InlineData("!syrup end", "life=80")]
    [InlineData("!syrup end glue glue glue", "frozen=1 foe_held=3")]
    [InlineData("!syrup end glue_2 glue_2 glue_2", "frozen=1 foe_held=3")]
    [InlineData("!syrup end end glue glue", "frozen=2 foe_held=2")]
    public void Potions_do_what_they_say(string plays, string results) => Check(plays, results);

    /// <summary>He has 12. What strength adds to a hit is worth a potion, and a card that misses a full hand isn't.</summary>
    [Theory]
    [InlineData("life=100 !glue", "life=100 potions=12")]
    [InlineData("foe_life=8 !seal", "foe_life=8 potions=12")]
    [InlineData("foe_life=8 strength=2 !seal", "foe_life=6 potions=11")]
    [InlineData(":chop :chop :chop :chop :chop :chop :chop :chop :chop :chop !mint", "grave=0 potions=12")]
    [InlineData("end end end end !mint", "potions=12")]
    public void A_potion_that_would_do_nothing_is_not_used_up(string plays, string results) => Check(plays, results);

    /// <summary>
    /// A plus gives the hero a rune before the event it answers to, such as dawn, dusk or end. Some
    /// runes have rows just before and at the moment they act: bedside_lamp gives nothing after one
    /// end and an action after two, and alarm_clock deals 0 after two ends and 18 after three. A
    /// rune that acted a turn early would pass the later row alone.
    /// </summary>
    [Theory]
    [InlineData("+inkwell dusk", "shield=3")]
    [InlineData("+bedside_lamp end end", "action=31 held=3")]
    [InlineData("+bedside_lamp end", "action=30")]
    [InlineData("+goldleaf dawn", "coins=105")]
    [InlineData("+spine dawn", "life_at_stake=25")]
    [InlineData("+spine paper_double end", "life_at_stake=25")]
    [InlineData("+index dawn", "shield=4")]
    [InlineData("foe_strength=4 +paperweight dawn", "foe_strength=3")]
    [InlineData("+alarm_clock end end", "damage=0")]
    [InlineData("+alarm_clock end end end", "damage=18")]
    [InlineData("+ferule gnawed", "damage=2")]
    public void Runes_do_what_they_say(string plays, string results) => Check(plays, results);

    /// <summary>
    /// "potions" counts the slots that hold a potion at the moment of measuring and leaves other
    /// skills out, so a potion that was used up lowers it by one. "life_at_stake" reads the
    /// player's SubHpLockAbs, which the rows for spine expect to be 25.
    /// </summary>
    protected override object Measure(string name) => name switch
    {
        "life_at_stake" => Player.SubHpLockAbs,
        "potions" => Battle.Center.Skills.Slots.Count(static slot => slot.IsPotion),
        _ => base.Measure(name),
    };
}
