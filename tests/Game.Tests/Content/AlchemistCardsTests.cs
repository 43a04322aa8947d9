/*
 * Runs the alchemist's cards, runes and skills in a real battle and compares the outcome with rows
 * of text. A row gives the inherited Check a list of plays and the expected results. Act adds
 * capital letters, which pour reagents into the ring, and Measure adds "ring" and "luck"; other
 * words go to the base class. xUnit builds a new instance for each row, so the constructor starts
 * a new battle each time. Two further tests simulate a card and check that its promise holds and
 * the ring stays untouched.
 */
namespace Dusmere.Game.Tests.Content;

using System.Linq;
using Dusmere.Game;
using Dusmere.QellData;
using Xunit;

/// <summary>Plays the real cards, runes and skills: the ring, its blast, and what spills.</summary>
public sealed class AlchemistCardsTests : HeroRowsTests
{
    /// <summary>
    /// The six reagent ids follow each other in the order of Letters, from R at 233781 to Y at
    /// 233786. Act adds a letter's index to this number and Measure subtracts it again, so ids and
    /// Letters must keep the same order.
    /// </summary>
    private const int FirstReagent = 233781;

    // Red, blue, purple, green, grey (ash), gold (yellow).
    private const string Letters = "RBPGAY";

    /// <summary>
    /// Begin runs in the body, after the base class has received the name and the hero. The
    /// expected results build on these values: with 30 actions at the start, action=31 means one
    /// gained, and coins=8 after gilt means two of the 10 were spent. Changing a number here moves
    /// the rows that depend on it.
    /// </summary>
    public AlchemistCardsTests()
        : base("alchemist", static () => new HeroData
        {
            job = 10,
            hp = 80,
            maxhp = 100,
            action = 30,
            mp = 9,
            coin = 10,
            cardNum = 1,
            maxHandCard = 10,
            cards = { 50001, 50001, 50003, 50003 },
        }) => Begin();

    /// <summary>Capitals pour reagents. A cracker does nothing but set the ring off.</summary>
    [Theory]
    [InlineData("RBG", "ring=RBG charge=12")]
    [InlineData("RBGA cracker", "damage=15 shield=3 poison=1 potency=1 ring= charge=1")]
    [InlineData("Y cracker", "damage=3 action=31")]
    [InlineData("PPPP cracker B cracker", "damage=27 luck=0")]
    [InlineData("AA cracker cracker B cracker", "damage=11")]
    [InlineData("cork cracker", "damage=0 pressure=5")]
    [InlineData("cork PPPP cracker", "damage=34 pressure=0")]
    [InlineData("foe_shield=5 RR cracker", "damage=7")]
    [InlineData("RBGAP", "ring=BGAP charge=12")]
    [InlineData("RRBB rainbow", "filled=4 red=0 blue=1")]
    [InlineData("bigger_2 bigger_2", "slots=6 filled=4")]
    [InlineData("RBGA thimble thimble", "slots=3 ring=BGA potency=6")]
    [InlineData("RRR light", "damage=18")]
    [InlineData("RRRR light_2", "damage=30 ring=")]
    [InlineData("RRR splash_2", "damage=28 ring=")]
    [InlineData("BBB wax_coat_2 wax_coat_2", "ring=BBBB pressure=8")]
    [InlineData("R cracker ash_2", "shield=7 action=30")]
    [InlineData("RRR duck_2", "damage=18 shield=11")]
    [InlineData("R double_2", "damage=9 potency=1 action=30")]
    [InlineData("AA soot_2", "damage=6 shield=11")]
    [InlineData(":drop_blue RR recoil_2", "damage=18 held=0")]
    [InlineData("R cracker B skyrocket_2 end", "action=32")]
    [InlineData("smoke_2", "limp=4")]
    [InlineData("funnel_2", "ring=RP pressure=5")]
    [InlineData("boiler_2 end", "pressure=24")]
    [InlineData("RRRR tray_2", "damage=18 filled=4")]
    [InlineData("RR decant_2", "ring=RRR action=31")]
    [InlineData("fumes_2", "poison=2 limp=2")]
    [InlineData("RB litmus_2", "damage=14")]
    [InlineData("RBG stew_2", "damage=9 burning=3")]
    [InlineData("rack_2", "shield=3 poison=1 ring=")]
    [InlineData(":drop_red :drop_red scraps_2", "ring=AA shield=4 held=0")]
    [InlineData("BBB clear_flame_2", "damage=32")]
    [InlineData("B redden_2", "ring=RRR burning=3")]
    [InlineData("RRR filter_2", "shield=14")]
    [InlineData("BR seed_2", "ring=BRBR")]
    [InlineData("shake_2", "ring=GA pressure=2")]
    [InlineData("B match_2", "damage=8 ring=R")]
    [InlineData("BBB thimble_2", "damage=12 ring= potency=3")]
    [InlineData(":cracker string_2", "ring=R held=2 pressure=6")]
    [InlineData("fuse_2", "damage=24 ring=")]
    [InlineData("cork_2 gnawed", "pressure=9")]
    [InlineData("cauldron_2", "ring=PPPPP pressure=10")]
    [InlineData("foe_shield=5 acid_2", "damage=7 pressure=5 ring=GG")]
    [InlineData("drip_2 end end", "ring=RR")]
    [InlineData("cork reflux_2 B cracker cracker cracker", "damage=16 pressure=0")]
    [InlineData("RBG dropper_2", "held=2")]
    [InlineData("R dropper_2", "held=1")]
    [InlineData("rainbow_2", "filled=3 potency=3")]
    [InlineData("BGA redden", "ring=RRRR charge=24")]
    [InlineData("R cauldron", "ring=RPPPP")]
    [InlineData("RB skim", "ring=B shield=8")]
    [InlineData("thimble B double", "damage=15 fired=2")]
    [InlineData("RB reflux cracker cracker cracker", "damage=18 shield=6")]
    [InlineData("fuse RRR drop_blue", "damage=25 ring=")]
    [InlineData("tray RRRR shake", "damage=18 ring=RRGA")]
    [InlineData("still RR cracker RRRR cracker", "damage=60")]
    [InlineData("prism RBG cracker RB cracker", "action=31")]
    [InlineData("RBG fireworks", "damage=24")]
    [InlineData("RBG midas cracker", "action=33")]
    [InlineData("boiler end R cracker end", "damage=17 pressure=0")]
    [InlineData("drip BR end", "ring=BRB")]
    [InlineData("R cork stand_back", "shield=18")]
    [InlineData("bellows mortar", "ring=AA potency=2 pressure=11")]
    [InlineData("gilt", "ring=Y coins=8")]
    [InlineData("RB gilt_2", "ring=RBY coins=10")]
    [InlineData("life=30 +mitt R cracker", "shield=6")]
    [InlineData("skyrocket end", "action=31")]
    [InlineData("R cracker end echo", "damage=13")]
    [InlineData("R !spark", "damage=9")]
    [InlineData("R !top_up", "ring=RBBB")]
    [InlineData("RR !pockets", "filled=4 red=2")]
    [InlineData("!hoop", "slots=5 pressure=8")]
    [InlineData("RRR !top_up !top_up", "ring=RRRB mana=6")]
    [InlineData("+striker BB cracker BBB cracker", "damage=21")]
    [InlineData("+wick B cracker B cracker B cracker", "action=31")]
    [InlineData("+snuffer R cracker", "ring=A")]
    [InlineData("+valve +whistle bellows RRRR cracker", "action=30 limp=3")]
    [InlineData("+tweezers +sieve +lens RRR cracker", "damage=24 shield=7 potency=3")]
    [InlineData("+alum +label GG end", "ring=GGG action=31")]
    [InlineData("+kaleidoscope RBGA cracker", "ring=Y")]
    [InlineData("+saucer +sponge +blotter +rag RRRR shake", "shield=8 pressure=10 poison=2 potency=4")]
    [InlineData("+water_clock RBBB end", "ring=BBBY")]
    [InlineData("+flint +smoked_glass PPPP cracker", "ring=PP shield=9")]
    [InlineData("+flint R cracker", "ring=")]
    [InlineData("+blue_ink +old_coin +charcoal BGAA cracker", "damage=18 shield=5 limp=2")]
    [InlineData("+serpent RRRR cracker", "filled=2")]
    [InlineData("+timer end end end", "pressure=14")]
    [InlineData("rinse rinse", "ring=R shield=4")]
    [InlineData("+spoon +gold_nib +carboy +notebook dawn end", "ring=RY slots=6 potency=3")]
    [InlineData("+amethyst PPP cracker PPPB cracker", "luck=0")]
    [InlineData("+matchbox +palette dawn", "held=2 filled=2")]
    [InlineData("+magnesium dawn PPPP cracker", "damage=33")]
    [InlineData("+stock_red +stock_pressure +stock_potency +stock_drop dawn", "ring=R pressure=6 potency=2 held=1")]
    [InlineData("+stopper +nugget +canary end", "pressure=5 gold=1")]
    [InlineData("+ashtray +wire +marble R cracker RBBB dusk", "shield=15")]
    [InlineData("+crayons +seal_paste +pinwheel RRBG cracker", "burning=6 held=1")]
    [InlineData("+violet smoke", "pressure=3")]
    [InlineData("+bell_jar end end B cracker", "ring=B")]
    public void Cards_do_what_they_say(string plays, string results) => Check(plays, results);

    /// <summary>
    /// Simulating works out a card's numbers for display and must leave the battle as it was. The
    /// ring is therefore read after Simulate, together with the shield on the card.
    /// </summary>
    [Fact]
    public void Looking_at_a_card_that_would_overflow_the_ring_spills_nothing()
    {
        Act("+saucer");
        // Four reds fill the ring: in the rows above, RBGAP ends as BGAP, so a fifth reagent
        // pushes out the oldest.
        Act("RRRR");
        // Card 50003 is also in the starting deck, but this one is created and added directly, so
        // the test doesn't depend on what was drawn.
        var card = Player.AddHandCard(BattleData_Card.CreateCard(50003, Player)!)!;

        Battle.Center.Logic.Simulate(card, isFilterSpecialWhenSimulator: true);

        // Its own shield and the saucer's, once.
        Assert.Equal((9, "RRRR"), (card.RealShieldPoint, Measure("ring")));
    }

    /// <summary>
    /// Each row leaves too little room for what its card pours. Five of them start with a full ring
    /// of four. seed_2 and redden_2 start with three because they add two: BR becomes BRBR, and B
    /// becomes RRR, so three and two go one over. The reagent that falls out can change the damage,
    /// and the promise has to include that.
    /// </summary>
    [Theory]
    [InlineData("RRRR", "light")]
    [InlineData("RBBB", "light_2")]
    [InlineData("BRRR", "splash_2")]
    [InlineData("RRRB", "double_2")]
    [InlineData("RGAP", "rack_2")]
    [InlineData("RBR", "seed_2")]
    [InlineData("RRR", "redden_2")]
    public void A_card_promises_what_it_deals_also_when_the_ring_overflows(string ring, string name)
    {
        Act(ring);
        // Taken into the hand after the ring is filled, so the card is simulated and played
        // against the same ring.
        var card = Hold(name);

        // Passes false for the filter, unlike the test above, and runs before the card is played.
        Battle.Center.Logic.Simulate(card, isFilterSpecialWhenSimulator: false);
        // Copied before Play, so nothing that playing does to the card's result can change the
        // promised number.
        int promised = card.simulaterResult.CardDamagePoint;
        // Plays the same card from the same state. If Simulate had altered the ring, the real
        // damage could differ from the promise.
        Battle.Play(card);

        Assert.Equal(Measure("damage"), promised);
    }

    /// <summary>
    /// Handles one play of a row. "RBGAP" is a single play that pours five reagents one after
    /// another, while "cracker", ":drop_red", "+saucer" and "!spark" don't start with a capital and
    /// go to the base class.
    /// </summary>
    protected override void Act(string play)
    {
        switch (play)
        {
            case [>= 'A' and <= 'Z', ..]:
                // Pours one at a time and in order, since the order decides which reagent leaves a
                // full ring first.
                foreach (char reagent in play)
                {
                    // P has index 2, which gives buff 233783. Only the letters in Letters may be
                    // used: for another capital IndexOf gives -1 and the id 233780, which is no
                    // reagent.
                    var pour = new IntentionDefinition(
                        SyntheticIntention.CreateAddBuff("pour", FirstReagent + Letters.IndexOf(reagent), 1));
                    // Runs the intention directly, without a card being played, so effects that
                    // answer to playing a card don't mix into the setup.
                    Battle.Center.Logic.Execute(BattleData_Intention.CreateIntention(pour, null, Player), Player);
                }

                break;
            default:
                base.Act(play);
                break;
        }
    }

    /// <summary>
    /// Turns what the rows name into a value. "ring" maps each id back to its letter in the order
    /// of the list, so 233781, 233783 reads "RP", and an empty ring gives the empty text that
    /// "ring=" expects. An id outside the six reagents would throw. Names not handled here are left
    /// to the base class.
    /// </summary>
    protected override object Measure(string name) => name switch
    {
        "ring" => string.Concat(Battle.Center.BattleRecordManager.mageSpecialBuffList.Select(reagent => Letters[reagent - FirstReagent])),
        "luck" => Player.heroData.StandardIndependentCritalRate,
        _ => base.Measure(name),
    };
}
