/*
 * Plays rows of words in a real battle with the hero of job 9 and compares what comes of them with
 * the expected numbers. Check, from the base class, splits the plays, hands each to Act in turn
 * and then reads the named results through Measure. The overrides here put a few more words in
 * front of the base ones: "deck:name" as a play, "elements" and "crackles" as results. The trade
 * rows play nothing and ask Infusion.Plan directly. xUnit makes a new object for each row, so each
 * starts from the hero and battle that the constructor sets up.
 */
namespace Dusmere.Game.Tests.Content;

using System.Linq;
using Dusmere.Game;
using Dusmere.QellData;
using Xunit;

/// <summary>Plays the real cards, runes and skills: the ground, chill, charge and mana.</summary>
public sealed class ElementalistCardsTests : HeroRowsTests
{
    /// <summary>
    /// Life of 80 out of 100 leaves room for healing to show, as in "snowball tea_2", which ends at
    /// 88. With 30 actions even the long rows can be played out, and a single action spent still
    /// reads as 29. The hero comes as a delegate because the base constructor calls it only once
    /// its game and tables are ready.
    /// </summary>
    public ElementalistCardsTests()
        : base("elementalist", static () => new HeroData
        {
            job = 9,
            hp = 80,
            maxhp = 100,
            action = 30,
            mp = 3,
            cardNum = 1,
            maxHandCard = 10,
            cards = { 20001, 20001, 20003, 20003 },
        })
    {
        Begin();
        // This buff joins a battle that has already started, and without the isFromRune flag that
        // "+name" plays set. It is there before the first word of each row, those for runes
        // included, so their numbers contain whatever it adds.
        Player.AddBuff(Buff("painter"), 1);
    }

    /// <summary>"deck:name" puts a card there. With a copied face the enemy steals the next one.</summary>
    [Theory]
    [InlineData("static", "damage=5 on_purple=1")]
    [InlineData("spark static", "damage=13 on_red=0 on_purple=1")]
    [InlineData("spark bare_screen static", "damage=13")]
    [InlineData("spark paper_umbrella static", "damage=9")]
    [InlineData("spark end static", "damage=14")]
    [InlineData("paper_umbrella ladle", "damage=6 shield=9 mana=1 action=29")]
    [InlineData("sunset end end", "damage=7 burning=2")]
    [InlineData("sunset chestnuts chestnuts", "damage=24 burning=4")]
    [InlineData("sunset fireworks", "damage=24 burning=0")]
    [InlineData("sunset fireworks_2", "damage=24 burning=3")]
    [InlineData("kindling", "burning=2")]
    [InlineData("sunset wildfire", "burning=10")]
    [InlineData("sunset fireside", "shield=12")]
    [InlineData("phoenix again", "damage=40")]
    [InlineData("hand_stove gnawed", "damage=2 burning=1")]
    [InlineData("dew blowpipe", "damage=7 burning=2")]
    [InlineData("spark blowpipe_2", "burning=3 mana=5")]
    [InlineData("action=1 sunset", "damage=4 burning=4")]
    [InlineData("snowball", "chill=2 frozen=0")]
    [InlineData("snowball snowball paper_umbrella", "chill=1 frozen=1")]
    [InlineData("+ice_lolly snowball paper_umbrella_2 breath snowman", "chill=2 frozen=2")]
    [InlineData("snowball snowball snowball snowball end snowball snowball snowball snowball", "chill=4 frozen=1")]
    [InlineData("snowman icicle", "damage=16")]
    [InlineData("snowball ice_hole", "damage=23 chill=0")]
    [InlineData("rime paper_umbrella paper_umbrella end", "damage=8")]
    [InlineData("ice_bricks end", "shield=4 glaze=0")]
    [InlineData("snowball ice_bricks_2", "chill=3 shield=14")]
    [InlineData("amber", "damage=6")]
    [InlineData("amber crackle crackle", "damage=16")]
    [InlineData("amber jar", "charge=8")]
    [InlineData("deck:amber crackle relay_2", "held=1 action=30")]
    [InlineData("jar discharge", "damage=33 charge=0")]
    [InlineData("crackle crackle count", "damage=15")]
    [InlineData("crackle crackle crackle count", "damage=32")]
    [InlineData("dew well", "damage=15 mana=5")]
    [InlineData("tide well", "damage=17 mana=6")]
    [InlineData("tide wave end", "mana=3")]
    [InlineData("tide_2 end", "mana=6")]
    [InlineData("dew well_2", "damage=15 action=29")]
    [InlineData("flood", "damage=25 mana=0")]
    [InlineData("flood_2", "shield=9 mana=0")]
    [InlineData("spring end end", "mana=7")]
    [InlineData("bleeding paper_umbrella paper_umbrella dew", "damage=4")]
    [InlineData("second_coat spark spark", "damage=12 burning=3")]
    [InlineData("signature bare_bolt bolt_mirror", "damage=29")]
    [InlineData(":bolt_fire rubbing", "elements=2")]
    [InlineData("kindling_2 deck:spark end", "burning=1")]
    [InlineData("spark drafts_2", "burning=7 grave=1")]
    [InlineData("snowball_2", "damage=7 chill=3")]
    [InlineData(":crackle thunderhead_2", "held=4 charge=4")]
    [InlineData("drums_2 end", "charge=4 held=3")]
    [InlineData("crackle crackle crackle count_2", "damage=34")]
    [InlineData("paper_umbrella dew_2", "mana=7")]
    [InlineData("wave_2", "damage=24 mana=1")]
    [InlineData("bubble_2 end", "mana=4")]
    [InlineData("spring_2 deck:dew end", "mana=7")]
    [InlineData("snowball wring_2", "mana=6 chill=0")]
    [InlineData("sun_2 dawn", "burning=8")]
    [InlineData("jar_2", "charge=6 held=3")]
    [InlineData("rainbow_2 static spark static", "damage=36 on_red=0 on_purple=1")]
    [InlineData("deck:wave downstream_2", "held=2 action=31")]
    [InlineData("bleeding_2 paper_umbrella paper_umbrella dew", "damage=4 shield=18")]
    [InlineData("spatter_2", "damage=9")]
    [InlineData("spark snowball amber spatter_2", "damage=38")]
    [InlineData("mill_2 dew", "damage=16")]
    [InlineData("foe_shield=20 mill_2 dew", "damage=0 foe_shield=4")]
    [InlineData("mill_2 tide_2", "damage=28 mana=10")]
    [InlineData("mill_2 spring end", "damage=20 mana=8")]
    [InlineData("mill_2 spring_2 deck:dew deck:dew foe_shield=3 downstream", "damage=25 foe_shield=0 mana=8")]
    [InlineData("+apron mill_2 dawn", "damage=12 mana=6")]
    [InlineData("snowball tea_2", "life=88")]
    [InlineData("frost_flowers_2 end", "chill=0 frozen=1")]
    [InlineData(":bolt_fire signature_2", "elements=2")]
    [InlineData("watering_can_2 again", "damage=14")]
    [InlineData("!sneeze", "chill=3 mana=1")]
    [InlineData("!snap", "burning=4")]
    [InlineData("!stamp crackle crackle", "damage=7")]
    [InlineData("deck:bolt_fire !muse", "elements=1")]
    [InlineData("+matchbox spark spark", "burning=4")]
    [InlineData("+bulb crackle crackle crackle crackle crackle", "action=31")]
    [InlineData("+thermometer railing end", "action=31")]
    [InlineData("+chop bolt_ice bolt_ice", "mana=4")]
    [InlineData("+brush_rest :bolt_fire gnawed", "life=80")]
    [InlineData("+shell flood end", "mana=2")]
    [InlineData("+prism dawn spark dawn dew dawn", "burning=5 chill=0 mana=7")]
    [InlineData("sun dawn crackle dawn", "burning=7")]
    [InlineData("foe_copied_face=1 railing", "foe_on_blue=0 on_blue=1")]
    public void Cards_do_what_they_say(string plays, string results) => Check(plays, results);

    /// <summary>Stocks are written fire|ice|lightning|dark, trades by the digits of their three elements.</summary>
    [Theory]
    [InlineData("bolt_fire", "4|0|0|0", "")]
    [InlineData("bolt_fire", "3|1|1|0", "231")]
    [InlineData("bolt_fire", "2|4|0|0", "221 221")]
    [InlineData("bolt_fire", "3|1|0|9", null)]
    [InlineData("bolt_mirror", "9|9|9|2", null)]
    [InlineData("screen_fire", "4|0|1|0", null)]
    [InlineData("screen_fire", "6|0|0|0", "112")]
    public void The_sensible_player_trades_only_what_the_recipe_can_spare(string form, string stock, string? trades)
    {
        // A digit is the place of an element in the stock, counted from 1. Read as two given for
        // one gained, "231" turns 3|1|1|0 into 4|0|0|0, and "221" done twice turns 2|4|0|0 into
        // the same, which is the stock that the first row accepts without a trade. The nine dark
        // in 3|1|0|9 don't help: that row expects no plan.
        var plan = Infusion.Plan(0, Card(form), stock.ToElementsInfo('|'));

        // No plan and a plan without trades are different answers, so null is kept apart from the
        // empty string that joining no trades gives.
        Assert.Equal(trades, plan is null ? null : string.Join(' ', plan.Trades.Select(static trade => trade.Id)));
    }

    /// <summary>
    /// The rune comes first, so its buff is on before anything else happens. "dawn" and "dusk"
    /// raise the timing without going through EndTurn, which lets a row set off a rune on both
    /// sides of a play and compare the two moments. With the stool, for example, dusk comes once at
    /// 30 actions and once at 0, and the hero who began with 3 mana ends with 5. A rune that paid
    /// at the wrong moment would change that sum.
    /// </summary>
    [Theory]
    [InlineData("+candle dusk spark dusk", "burning=3")]
    [InlineData("+chilli sunset dawn spark dawn", "action=29")]
    [InlineData("+tongs paper_umbrella spark paper_umbrella", "shield=13")]
    [InlineData("+incense dusk crackle crackle crackle dusk", "burning=4")]
    [InlineData("+mitten dusk paper_umbrella dusk", "shield=9")]
    [InlineData("+ice_tray dusk railing dusk", "damage=9")]
    [InlineData("+peppermint dawn dawn", "chill=2")]
    [InlineData("+comb crackle crackle", "shield=2")]
    [InlineData("+wire dusk crackle dusk", "charge=1")]
    [InlineData("+balloon crackle spark crackle", "crackles=2")]
    [InlineData("+magnet dawn amber dawn", "crackles=1")]
    [InlineData("+water_pot dusk dew dusk", "mana=6")]
    [InlineData("+sponge dusk wave dusk", "shield=4")]
    [InlineData("+rinse_jar dew paper_umbrella dew", "mana=8")]
    [InlineData("+goldfish dew dew", "damage=6")]
    [InlineData("+dish spark spark crackle", "shield=2")]
    [InlineData("+vermilion spark paper_umbrella spark", "damage=13")]
    [InlineData("+indigo spark paper_umbrella ice_bricks", "chill=3")]
    [InlineData("+gamboge spatter spark", "shield=3")]
    [InlineData("+malachite dew crackle dew", "charge=2")]
    [InlineData("+brush bolt_ice bare_bolt", "shield=2")]
    [InlineData("+frame bolt_ice bolt_ice bolt_ice bolt_ice", "damage=44")]
    [InlineData("+tracing_paper bare_screen paper_umbrella", "damage=5")]
    [InlineData("+paintbox dew dew paper_umbrella", "damage=8")]
    [InlineData("+apron dawn end", "mana=4")]
    [InlineData("+straw_hat spark dew spark", "burning=5")]
    [InlineData("+easel crackle crackle crackle crackle crackle crackle", "shield=7")]
    [InlineData("+stool dusk action=0 dusk", "mana=5")]
    [InlineData("+canteen dawn life=30 dawn", "mana=4")]
    [InlineData("+violet crackle paper_umbrella crackle", "damage=9 charge=1")]
    public void Runes_do_what_they_say(string plays, string results) => Check(plays, results);

    /// <summary>
    /// The new word has to be caught before the base sees it. There, a word without a known prefix
    /// or an equals sign is a card's name, so "deck:amber" would be looked up whole and played from
    /// the hand.
    /// </summary>
    protected override void Act(string play)
    {
        switch (play)
        {
            case ['d', 'e', 'c', 'k', ':', .. var name]:
                // The card goes to the end of the deck list without passing through the hand, so a
                // row that says "deck:dew deck:dew" adds two cards in that order.
                Player.cardDecks.Add(Make(name));
                break;
            default:
                base.Act(play);
                break;
        }
    }

    /// <summary>
    /// Both names must be answered before the base, which takes a name it doesn't know for a buff
    /// and counts its layers. Crackles are counted in the hand alone, by the name in their config:
    /// in "+balloon crackle spark crackle" the two that were played have left it, and the 2
    /// expected are others.
    /// </summary>
    protected override object Measure(string name) => name switch
    {
        "elements" => Player.HandElementNum,
        "crackles" => Player.cardHands.Count(static card => card.config.name == "card_elementalist_crackle"),
        _ => base.Measure(name),
    };
}
