/*
 * Plays lines of words against the necromancer's cards, skills, talents and runes and compares the
 * figures left at the end. The constructor brings the fight to a fixed starting point, and each
 * row is then handed to Check of the base class. Act and Measure add the words that only this hero
 * needs and pass the others on to the base class. A separate test leaves the fight aside and
 * matches the soul cards in the tables with the monsters that name them.
 */
namespace Dusmere.Game.Tests.Content;

using System.Linq;
using Dusmere.Game;
using Dusmere.QellData;
using Xunit;

/// <summary>Plays the necromancer's real rows. He begins with an empty hand and grave, 12 cards in the deck and 3 psionic points.</summary>
public sealed class NecromancerTests : HeroRowsTests
{
    /// <summary>
    /// The figures in the rows build on these values. Life starts at 80 of 100, so "life=79" means
    /// one point lost and "life=82" two gained. Action starts at 30, so "action=31" is a gain of
    /// one. Changing a value here shifts the expected results of the rows that read it.
    /// </summary>
    public NecromancerTests()
        : base("necromancer", static () => new HeroData
        {
            job = 6,
            hp = 80,
            maxhp = 100,
            action = 30,
            mp = 3,
            cardNum = 1,
            maxHandCard = 10,
            psionicNum = 3,
            coin = 40,
            cards = { 45003, 45003, 45003, 45003, 45003, 45003, 45003, 45003, 45003, 45003, 45003, 45003 },
        })
    {
        // Answers each choice with the first cards offered, as many as are asked for, so that a
        // row has one fixed outcome. It is set before Begin, so that a choice at the start of the
        // fight would be answered too.
        Battle.Stage.Chooser = (_, offered, count) => [.. offered.Take(count)];
        Begin();
        // Puts the opening hand under the deck, so that "held" counts only what the plays
        // themselves bring into the hand. The loop runs over a copy, because each move takes a
        // card out of the hand.
        Player.GetHandCardCopy().ForEach(card => Player.HandToDeckBottom(card));
    }

    /// <summary>"?name" plays a card only if it is allowed. Choices take the first cards.</summary>
    [Theory]
    // Marks
    [InlineData(":bone_bookmark :mildew trim", "damage=5 bone=1 hand=1 held=0")]
    [InlineData(":bone_bookmark :chip trim chip chip", "damage=20 bone=0")]
    [InlineData(":wisp :shroud shred", "bone=0 moth=1 candle=0 grave=3")]
    [InlineData(":chip corner", "damage=7 bone=1")]
    [InlineData(":wisp corner", "bone=1")]
    [InlineData(":shroud big_shears", "moth=2")]
    [InlineData("knuckles", "damage=6 marks=1")]
    [InlineData("knuckles_2", "damage=6 marks=2")]
    [InlineData("moth=3 wax_seal", "shield=9 moth=0 candle=3")]
    [InlineData("shroud volcano_blast", "damage=36 shield=0")]
    [InlineData("bone=1 :chip corner", "damage=14 bone=0")]
    [InlineData("bone=5 shroud chip", "damage=11 bone=3")]
    [InlineData("moth=2 shroud", "shield=11 moth=0")]
    [InlineData("hand=2 mildew end", "poison=4 damage=4")]
    [InlineData(":trim :trim trim", "action=30 candle=0")]
    [InlineData(":chip :chip :note :mildew flurry", "bone=2 moth=1 hand=1 held=2")]
    [InlineData("bone=2 splinter", "damage=23")]
    [InlineData("bone=1 splinter_2", "damage=23 bone=0")]
    [InlineData(":chip :note corner_2", "damage=15 bone=0")]
    [InlineData("moth=1 wing_dust_2", "limp=4 shield=14 moth=0")]
    [InlineData(":note own_rib_2", "moth=1 held=2")]
    [InlineData("moth=3 to_the_flame_2", "damage=12 burning=3 moth=0")]
    [InlineData("moth=3 hand=1 rubbing", "damage=17 moth=3")]
    [InlineData("moth=3 to_the_flame", "damage=12 moth=0")]
    [InlineData("bone=4 bone_armor_2", "shield=16 bone=2")]
    [InlineData("bone=1 moth=1 hand=1 four_holes_2", "damage=22 candle=1")]
    [InlineData("patchwork fray :chip :chip shred", "shield=4 poison=2")]
    [InlineData("flute bone=2 chip", "damage=17")]
    [InlineData("lamp end end", "bone=2 candle=2")]
    [InlineData(":chip :chip :chip empty_sleeve", "damage=9")]
    [InlineData(":chip :chip :chip empty_sleeve_2", "damage=18")]
    [InlineData(":shroud :shroud trim_2", "damage=5 moth=2 held=1")]
    [InlineData("moth=1 moth_coat_2 end", "shield=4 moth=0")]
    [InlineData(":shroud patchwork_2 hand=1 gnawed", "life=79")]
    [InlineData("flute_2 chip chip", "damage=15 bone=0 held=1")]
    [InlineData("moth=3 hand=1 rubbing_2", "damage=17 moth=4 hand=2 candle=0")]
    [InlineData(":chip :wisp :note flurry_2", "bone=1 moth=1 held=3")]
    [InlineData("skeleton_2 gnawed", "damage=10 life=80")]
    [InlineData("lamp_2 life=1 gnawed", "life=1 bone=2")]
    [InlineData("lamp_2 spare_2 end life=1 gnawed", "life=25 bone=5")]
    // The grave
    [InlineData("dig mound", "damage=10 grave=6")]
    [InlineData("landslide", "damage=26 foe_held=2")]
    [InlineData("dig landslide_2", "damage=26 foe_held=1")]
    [InlineData("dig coffin", "shield=12")]
    [InlineData("dig shroud coffin", "shield=23")]
    [InlineData("knock dig end", "damage=5 grave=0")]
    [InlineData("keeper dig gnawed", "life=80")]
    [InlineData("seal_tomb dig shroud end", "grave=3")]
    [InlineData("funeral_2", "grave=13 held=6")]
    [InlineData("bone_bookmark dig_2", "held=1 grave=5")]
    [InlineData("dig headstone_2", "action=29")]
    [InlineData("shroud shroud shroud seal_tomb_2", "shield=27 grave=1")]
    [InlineData("skeleton borrowed_body_2 first_held", "damage=33 action=27")]
    [InlineData("toadstool_2 end", "poison=3 shield=0 grave=0 mushrooms=2")]
    // Poison
    [InlineData("poison=6 spread", "poison=12")]
    [InlineData(":chip :chip black_rain_2", "damage=5 poison=5")]
    [InlineData("poison=6 lance", "damage=36 poison=0")]
    [InlineData("poison=6 lance_2", "damage=30 poison=3")]
    [InlineData("poison=6 quilt", "shield=13")]
    [InlineData("taste_2", "poison=3 life=77")]
    [InlineData("poison=6 taste_2", "life=80")]
    [InlineData("poison=6 cold_hand_2", "poison=8 limp=8")]
    [InlineData("poison=6 bitter_cup_2", "damage=14 life=83")]
    [InlineData("drizzle end end", "poison=4 damage=5")]
    [InlineData("mildew_2 turn_over_2 first_held", "poison=7")]
    [InlineData("drizzle_2 end", "poison=3 limp=1")]
    [InlineData("poison=12 spread_2", "poison=24 foe_held=1")]
    // Souls and psionic points
    [InlineData(":wisp paper_horse", "damage=16")]
    [InlineData(":wisp :wisp offering_2", "shield=16")]
    [InlineData("tablet wisp", "shield=4")]
    [InlineData("forest_small return", "held=1 grave=1")]
    [InlineData("borrowed_years", "action=32 psionic=2")]
    [InlineData("spare spare spare ?borrowed_years", "psionic=0 action=27")]
    [InlineData("spare end life=1 gnawed", "life=25")]
    [InlineData("miser", "damage=12")]
    [InlineData("miser_2", "damage=16")]
    [InlineData(":chip banner_2 shred", "held=2")]
    [InlineData("reap", "psionic=3")]
    [InlineData("foe_life=1 reap", "psionic=4")]
    [InlineData("ghost_gate", "held=1")]
    [InlineData("moth=2 forest_shell", "shield=16 moth=2")]
    [InlineData("volcano_ember return first_held", "damage=48")]
    [InlineData("forest_sleep end", "action=31")]
    [InlineData("carousel", "marks=4 action=31")]
    [InlineData("shroud shroud relic_rank", "damage=24")]
    [InlineData("relic_stage bone_bookmark", "damage=12")]
    [InlineData(":chip :chip volcano_scald", "damage=12")]
    // Skills, talents and runes
    [InlineData(":chip :chip :note !snip", "bone=2 moth=1")]
    [InlineData("!earth", "grave=5 shield=7")]
    [InlineData("!name", "held=2")]
    [InlineData("mildew !ripen", "poison=4 damage=4")]
    [InlineData("+omen_candle dawn", "candle=2")]
    [InlineData("+scrap_bag hand=2 mildew mildew", "shield=2")]
    [InlineData(":chip :chip lace", "damage=5 shield=3 bone=2")]
    [InlineData("+thread_snips +dustpan :chip shred", "damage=3 shield=1 grave=4")]
    [InlineData("+punch +stencil bone=1 moth=1 hand=1 candle=1 end", "bone=2 action=31")]
    [InlineData("+bone_needle +bone_die bone=2 chip", "poison=2 marks=2")]
    [InlineData("+fishbone bone=2 end", "damage=8 bone=2")]
    [InlineData("+silk_skein +gauze_shade :chip shred moth=2 note end", "shield=4 candle=2")]
    [InlineData("+glove hand=2 mildew", "life=82")]
    [InlineData("+snuffer candle=2 shred", "held=1 shield=3 action=31")]
    [InlineData("+trowel end", "grave=2 shield=1")]
    [InlineData("+paper_servant +roll_book wisp", "damage=8 candle=1")]
    [InlineData("+golden_shears bone=2 chip chip", "damage=15 bone=1")]
    [InlineData("+ledger dig end", "damage=10")]
    [InlineData("+duster chip shroud", "shield=7")]
    [InlineData("+stopped_watch note note note chip", "bone=2 damage=4")]
    [InlineData("+bone_button +candle_end +river_lamp end end", "bone=1 candle=1 held=2")]
    [InlineData("+river_lamp candle=2 dawn", "held=1")]
    [InlineData("+wishbone bone=4 chip action=0 chip", "damage=32")]
    [InlineData("+silk_cocoon end", "moth=2")]
    [InlineData("+silk_cocoon note end", "moth=0")]
    [InlineData("+pinking_shears +specimen moth=2 gnawed", "life=80")]
    [InlineData("+mothball moth=2 note gnawed", "life=80")]
    [InlineData("+old_bread +hand_bell dawn mildew mildew", "poison=5 held=2")]
    [InlineData("+mister funeral_2 end", "poison=1")]
    [InlineData("+moss_tile poison=6 +money_pot gnawed", "life=79")]
    [InlineData("+green_ink mildew dig mildew", "poison=5")]
    [InlineData("+candlestick +wax_tears candle=2 shred end", "damage=3")]
    [InlineData("+stone_weight dig dig gnawed", "life=80")]
    [InlineData("+empty_glass +clapper funeral_2 end", "damage=7 action=31")]
    [InlineData("+paper_flower chip dig shroud shroud chip", "damage=12")]
    [InlineData("+handkerchief life=1 dawn", "held=1")]
    [InlineData("+black_umbrella :wisp gnawed", "life=79")]
    public void His_rows_do_what_they_say(string plays, string results) => Check(plays, results);

    /// <summary>
    /// Works on the tables alone and fails in both directions: for a soul card that no monster of
    /// these pages names, and for a monster whose psionicCardId leads to no card with a price.
    /// </summary>
    [Fact]
    public void Every_monster_of_the_four_pages_has_a_soul_and_every_soul_a_monster()
    {
        // "and" binds tighter than "or", so this takes the ids 1001 to 4999 and 6101 to 6999. The
        // bounds themselves are left out.
        var monsters = Tables.GetAllMonster().Where(row => row.Key is > 1000 and < 5000 or > 6100 and < 7000).Select(row => row.Value);
        // A card counts as a soul if it has a psionic price above 0, whatever its id or name.
        var souls = Tables.GetAllCard()!.Values.Where(card => card.psionicPrice > 0).Select(card => card.id);

        // Both sides are sorted, because the order of the tables does not matter here. Distinct is
        // on the monsters' side only, as several monsters may share one soul.
        Assert.Equal(souls.Order(), monsters.Select(monster => monster.psionicCardId).Distinct().Order());
    }

    /// <summary>
    /// Handles the two kinds of word that the base class is not asked about. The cases are tried
    /// before base.Act, so a card whose name was "first_held" or began with "?" could not be
    /// reached by the plain form.
    /// </summary>
    protected override void Act(string play)
    {
        switch (play)
        {
            case "first_held":
                // Plays what an earlier word has brought into the hand, such as the card fetched
                // by "return" or "turn_over_2". It needs at least one card in hand, or the index
                // throws.
                Battle.Play(Player.cardHands[0]);
                break;
            case ['?', .. var name]:
                // The pattern "is var card" matches whatever Hold returns and only gives it a
                // name; the decision lies with GetPlayableCards. A refused card is left unplayed
                // without failing the row. In "spare spare spare ?borrowed_years" the three spares
                // use up the 3 psionic points and bring action from 30 to 27. The last card is
                // then refused, so action stays at 27, while "borrowed_years" alone ends at 32.
                if (Hold(name) is var card && Battle.GetPlayableCards().Contains(card))
                {
                    Battle.Play(card);
                }

                break;
            default:
                // Plain card names, settings such as "moth=3" and words with other signs in front
                // are left to the base class.
                base.Act(play);
                break;
        }
    }

    /// <summary>
    /// Adds three figures to those of the base class. "marks" sums the layers of the four marks, so
    /// a row can check how many were gained without saying which: one layer of each gives 4, and so
    /// do four of bone. "mushrooms" counts only the upgraded toadstool, over the cards that
    /// GetAllCard returns. "psionic" is read from the hero's data, not from a buff.
    /// </summary>
    protected override object Measure(string name) => name switch
    {
        "mushrooms" => Player.GetAllCard().Count(static card => card.config.name == "card_necromancer_toadstool_2"),
        "psionic" => Player.heroData.psionicNum,
        "marks" => new[] { "bone", "moth", "hand", "candle" }.Sum(mark => Player.getBuffLayer(Buff(mark))),
        _ => base.Measure(name),
    };
}
