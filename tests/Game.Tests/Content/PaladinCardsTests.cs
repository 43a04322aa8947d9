/*
 * Checks the paladin's content by playing short scripted battles, one for each data row. A row is
 * two strings: the words to play, in order, and the name=value pairs expected afterwards. The
 * inherited Check takes both and comes back to Act for a word and to Measure for a name; the
 * overrides here add the few that this hero needs and pass the rest to the base class. The
 * constructor begins the battle, and xUnit builds a new instance for each row, so each row plays
 * in a battle of its own.
 */
namespace Dusmere.Game.Tests.Content;

using System;
using System.Linq;
using Dusmere.Game;
using Dusmere.QellData;
using Xunit;

/// <summary>Plays the real cards, runes and skills: his four virtues, their limits, and the prayers.</summary>
public sealed class PaladinCardsTests : HeroRowsTests
{
    /// <summary>
    /// Life starts at 80 of 100, so that both loss and healing show: seal_guard gnawed ends at 79,
    /// spring_2 end end at 86. Action starts at 30, and rows such as matins_2 end (31) or
    /// falling_star matins great_bell (28) are to be read against that. Begin runs here, so a rune
    /// word in a row takes effect in a battle that is already under way.
    /// </summary>
    public PaladinCardsTests()
        : base("paladin", static () => new HeroData
        {
            job = 5,
            hp = 80,
            maxhp = 100,
            action = 30,
            mp = 3,
            coin = 10,
            cardNum = 1,
            maxHandCard = 10,
            cards = { 30001, 30001, 30003, 30003 },
        }) => Begin();

    /// <summary>
    /// Some rows belong together and pin a limit or a moment from both sides. Four gnawed leave
    /// revenge at 3 and five page_hammer leave courage at 3, whereas banner_2 brings courage_most
    /// to 5 and lets courage reach 4. After candle end there is no damage yet; two more ends bring
    /// 10 damage and 1 wisdom. matins_2 gives 31 action after one end and still 31 after two, so
    /// its gift must not pile up. Change such rows together.
    /// </summary>
    [Theory]
    [InlineData("page_hammer page_hammer page_hammer page_hammer page_hammer", "damage=34 courage=3")]
    [InlineData("horn gilt_shield", "courage=2 guard=1")]
    [InlineData("banner gilt_shield", "courage=2")]
    [InlineData("visor_up", "blueAllowed=False")]
    [InlineData("visor_up end", "blueAllowed=True")]
    [InlineData("sun_wheel", "damage=12")]
    [InlineData("seal_guard seal_wisdom sun_wheel", "damage=20")]
    [InlineData("plant_shield gild end", "shield=12")]
    [InlineData("lion_heart horn", "courage=5")]
    [InlineData("horn all_in", "damage=24 courage=0")]
    [InlineData("horn relief", "courage=0 guard=3")]
    [InlineData("seal_guard seal_guard gnawed", "life=80 guard=3 revenge=0")]
    [InlineData("seal_guard gnawed", "life=79 guard=1 revenge=1")]
    [InlineData("unmoved gnawed", "life=77 guard=1 revenge=1")]
    [InlineData("seal_guard mirror_shield end", "damage=6")]
    [InlineData("plant_shield throw_shield_2 end", "damage=14 shield=7")]
    [InlineData("gnawed gnawed return_gift", "damage=13 revenge=0")]
    [InlineData("gnawed gnawed gnawed gnawed", "revenge=3")]
    [InlineData("thorn_crown", "life=78 revenge=3 guard=0")]
    [InlineData("horn seal_revenge foe_shield=10 return_gift", "damage=6")]
    [InlineData("never_forget return_gift return_gift", "damage=22 revenge=1")]
    [InlineData("seal_revenge sealed_letter end end", "damage=23")]
    [InlineData("scars gnawed", "courage=1")]
    [InlineData("candle end", "damage=0 wisdom=0")]
    [InlineData("candle end end end", "damage=10 wisdom=1")]
    [InlineData("candle end candle end end", "damage=22 wisdom=2")]
    [InlineData("horn candle handbell_2", "damage=10")]
    [InlineData("rosary end end end", "damage=18 wisdom=3")]
    [InlineData("seal_wisdom window end end", "damage=12 shield=10 wisdom=3")]
    [InlineData("falling_star matins great_bell", "damage=49 action=28")]
    [InlineData("candle rosary amen end end end", "damage=50")]
    [InlineData("matins_2 end", "action=31")]
    [InlineData("matins_2 end end", "action=31")]
    [InlineData("falling_star_2 end end end", "damage=51")]
    [InlineData("choir spring end end", "life=84 shield=10 damage=6")]
    [InlineData("judgement end", "damage=22")]
    [InlineData("horn_2 knock_twice seal_guard", "courage=3 shield=8")]
    [InlineData("horn_2 end knock_twice", "shield=0")]
    [InlineData("lion_heart_2", "courage=5 limp=5")]
    [InlineData("banner_2 gilt_shield gilt_shield", "courage=4 courage_most=5")]
    [InlineData("rivets_2 again", "shield=11 guard=4 guard_most=5")]
    [InlineData("mirror_shield_2 seal_guard end", "damage=6 limp=0")]
    [InlineData("seal_guard unmoved_2 mobbed", "life=74 guard=2")]
    [InlineData("unmoved_2 mobbed mobbed", "life=61")]
    [InlineData("mirror_shield_2 seal_guard dusk", "limp=2")]
    [InlineData("tally_2", "revenge=2 shield=7")]
    [InlineData("old_debts_2 return_gift end end", "damage=25 revenge=2")]
    [InlineData("horn three_nails_2", "damage=28 courage=3")]
    [InlineData("gnawed bandage_2 end", "damage=13 life=77 action=31")]
    [InlineData("scars_2 gnawed", "courage=1 life=76")]
    [InlineData("long_lamp end", "damage=0")]
    [InlineData("candle long_lamp end end end", "damage=20")]
    [InlineData("candle long_lamp_2 end", "damage=4 burning=3")]
    [InlineData("seal_guard seal_wisdom window_2 end", "damage=12 shield=10")]
    [InlineData("spring_2 end end", "life=86 shield=10")]
    [InlineData("choir_2 candle_2 end", "damage=13")]
    [InlineData(":gilt_shield accolade_2", "courage=3 freeCards=1")]
    [InlineData("never_forget_2 return_gift return_gift return_gift return_gift", "damage=44 revenge=0")]
    [InlineData("four_seals great_seal_2", "shield=9")]
    [InlineData("four_seals great_seal end end", "damage=14")]
    [InlineData("accolade accolade", "courage=5 guard=5 revenge=5 wisdom=5")]
    [InlineData("alms alms", "coins=2 wisdom=2")]
    [InlineData("+trumpet seal_courage seal_courage", "damage=3 courage=3")]
    [InlineData("+spike plant_shield gnawed end", "damage=0")]
    [InlineData("+spike gnawed", "damage=3")]
    [InlineData("+envelope candle_2 seal_revenge return_gift", "damage=23")]
    [InlineData("+slipcase bastion end", "shield=8")]
    [InlineData("+snuffer candle_2 seal_guard seal_guard", "damage=10")]
    [InlineData("+belfry end", "damage=7")]
    [InlineData("+cushion end end horn", "courage=4")]
    [InlineData("candle_2 !peal", "damage=12 wisdom=2")]
    [InlineData("!hands !hands", "life=80 guard=2")]
    [InlineData("seal_guard seal_guard seal_guard !hands life=30 !hands", "life=35 mana=0")]
    [InlineData("!glare gnawed", "life=77 revenge=3")]
    [InlineData("+vow_revenge gnawed", "damage=2")]
    public void Cards_runes_and_skills_do_what_they_say(string plays, string results) => Check(plays, results);

    /// <summary>
    /// Conditions are tried where they hold and where they fail: clover end gives 31 action, but
    /// three seal_guard before the end leave it at 30; matches end deals 5 damage, but none after a
    /// candle. The virtues value is a sum, so leaf_book end end expects 2 layers in total without
    /// saying which virtue has them.
    /// </summary>
    [Theory]
    [InlineData("+tin_soldier dawn end", "courage=2")]
    [InlineData("+hobby_horse seal_courage dusk horn dusk", "shield=9")]
    [InlineData("+plume page_hammer page_hammer", "shield=2")]
    [InlineData("+spur end horn end", "courage_most=4")]
    [InlineData("+corner dawn", "guard_most=4 guard=1")]
    [InlineData("+clasp seal_guard seal_guard", "shield=5 guard=3")]
    [InlineData("+boss seal_guard gilt_shield", "damage=3")]
    [InlineData("+chain end seal_guard seal_guard end", "courage=1")]
    [InlineData("+ledger dawn", "revenge_most=4 revenge=2")]
    [InlineData("+red_ink return_gift thorn_crown return_gift", "burning=4")]
    [InlineData("+abacus seal_revenge return_gift", "shield=4")]
    [InlineData("+paper_knife return_gift seal_revenge return_gift", "shield=5")]
    [InlineData("+candlestick +ribbon candle page_hammer", "shield=3 revenge=1")]
    [InlineData("+matches end", "damage=5")]
    [InlineData("+matches candle end", "damage=0")]
    [InlineData("+drippings +signet candle_2 end", "shield=3 courage=1")]
    [InlineData("+shade dusk candle dusk", "guard=1")]
    [InlineData("+leaf_book end end", "virtues=2")]
    [InlineData("+burnisher seal_courage seal_guard dusk seal_wisdom dusk", "damage=6")]
    [InlineData("+tip seal_courage seal_guard seal_guard seal_wisdom", "shield=2")]
    [InlineData("+gold_dust dawn alms dawn", "action=31")]
    [InlineData("+wax_stick gilt_shield seal_courage gilt_shield", "damage=4")]
    [InlineData("+spoon return_gift seal_revenge return_gift", "guard=1")]
    [InlineData("+scallop dawn end end end", "life=83")]
    [InlineData("+lily end life=30 end", "guard=1")]
    [InlineData("+olive dusk action=0 dusk", "shield=8")]
    [InlineData("+bramble end end", "revenge=1")]
    [InlineData("+clover end", "action=31")]
    [InlineData("+clover seal_guard seal_guard seal_guard end", "action=30")]
    [InlineData("+halo end end", "virtues=8")]
    [InlineData("+stub dawn end end end", "damage=6")]
    [InlineData("+spectacles dawn", "wisdom_most=5 wisdom=1")]
    [InlineData("+egg_timer end end", "seals=1")]
    [InlineData("+pincushion gnawed", "life=75")]
    [InlineData("+medal dawn", "virtues=0")]
    [InlineData("+thimble_cup seal_wisdom seal_wisdom", "shield=4 wisdom=3")]
    [InlineData("+vow_wisdom dawn end end", "shield=8")]
    [InlineData("!oath", "seals=1")]
    public void Runes_and_vows_do_what_they_say(string plays, string results) => Check(plays, results);

    /// <summary>
    /// Words that are not listed here fall through to the base class, so a new word needs a case
    /// only if the base class doesn't know it.
    /// </summary>
    protected override void Act(string play)
    {
        switch (play)
        {
            // Gives the enemy two attacks for one turn, for effects that depend on the number of
            // hits. From 80 life, seal_guard unmoved_2 mobbed must end at 74 with 2 guard, and two
            // mobbed turns after unmoved_2 alone at 61.
            case "mobbed":
                // Cards that the enemy already held would add to the damage, so they go before the
                // two are dealt.
                Enemy.AllHandToGrave();
                Array.ForEach([Tickle, Tickle], card => Enemy.AddHandCard(BattleData_Card.CreateCard(card, Enemy)!));
                // The turn ends last, because the cards have to be in the enemy's hand before it
                // acts.
                Battle.EndTurn();
                break;
            default:
                base.Act(play);
                break;
        }
    }

    /// <summary>
    /// For blueAllowed, "is var" matches whatever Hold returns and only names it, so the result is
    /// that of Contains; Hold stands on the left so that the playable cards are listed after it has
    /// run. The row visor_up expects False, and True once the turn has ended. The seals are counted
    /// by name prefix and in the hand alone. The virtues add up the layers of all four buffs, as in
    /// halo end end, which expects 8.
    /// </summary>
    protected override object Measure(string name) => name switch
    {
        "blueAllowed" => Hold("gilt_shield") is var card && Battle.GetPlayableCards().Contains(card),
        "seals" => Player.cardHands.Count(static card => card.config.name.StartsWith("card_paladin_seal_", StringComparison.Ordinal)),
        "virtues" => new[] { "courage", "guard", "revenge", "wisdom" }.Sum(virtue => Player.getBuffLayer(Buff(virtue))),
        _ => base.Measure(name),
    };
}
