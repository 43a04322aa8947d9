/*
 * Checks the warrior's cards, runes and skills with scripted battles, and then tries the whole
 * card table in one long battle. The constructor begins the battle and gives the enemy a known
 * meter and hand. The three theories share Cards_do_what_they_say, which empties his hand and
 * passes the row to the inherited Check; that comes back to Act for each word and to Measure for
 * each expected name. The last test bypasses the words: it refills the hero before each card,
 * simulates the card and plays it.
 */
namespace Dusmere.Game.Tests.Content;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;
using Dusmere.QellData;
using Xunit;

/// <summary>Plays the real cards: his rage, the stun, and that every card does what its text says.</summary>
public sealed class WarriorCardsTests : HeroRowsTests
{
    /// <summary>
    /// Half of the maximum, so rows can show loss (gnawed ends at 45) as well as healing (plaster
    /// ends at 57).
    /// </summary>
    private const int Life = 50;

    /// <summary>
    /// The deck has two copies of 101, the card whose cost chopCost reads; that reading needs at
    /// least one to be among his cards.
    /// </summary>
    public WarriorCardsTests()
        : base("warrior", static () => new HeroData
        {
            job = 1,
            hp = Life,
            maxhp = 2 * Life,
            action = 30,
            mp = 3,
            cardNum = 1,
            maxHandCard = 10,
            cards = { 101, 101, 105, 105, 105, 105, 105, 105 },
        })
    {
        // The battle has to begin before the enemy is set up, so that the changes below are made
        // to the enemy that the rows fight.
        Begin();
        // The words stun and nearly_stunned set the meter to 91 and 99, which only makes sense
        // against this maximum of 100. The row big_voice expects it to drop to 70.
        Enemy.heroData.maxDizziness = 100;
        // Whatever the enemy drew at the start goes away, so that foe_held has a known starting
        // point.
        Enemy.AllHandToGrave();
        // Rows count from these five cards: stun leaves foe_held=3 as two are knocked out, and
        // paper_gag makes it 6. A different number here would change all of those rows.
        for (int i = 0; i < 5; i++)
        {
            Enemy.AddHandCard(BattleData_Card.CreateCard(Tickle, Enemy)!);
        }
    }

    /// <summary>
    /// His hand is empty at the start of each turn. "stun" fills the enemy's meter. "foe_owed" are the enemy's cards that have to be played
    /// before they can be knocked out of its hand again.
    /// </summary>
    [Theory]
    [InlineData("whet hold_breath", "red=0 blue=3")]
    [InlineData("whet chop", "damage=8")]
    [InlineData("whet boil_over chop", "damage=18 red=0")]
    [InlineData("hold_breath stun boil_over", "damage=22")]
    [InlineData("hold_breath boil_over", "damage=15 blue=0")]
    [InlineData("hold_breath gnawed", "blue=2 life=50")]
    [InlineData("gnawed", "life=45")]
    [InlineData("raise_cover gnawed", "life=50")]
    [InlineData("hold_breath breathe_out", "shield=15 blue=0")]
    [InlineData("raise_cover raise_cover one_more_layer cover_slam", "damage=20 shield=20")]
    [InlineData("stare_back end", "meter=12")]
    [InlineData("stare_back shout", "meter=21 purple=0")]
    [InlineData("stun chop", "damage=9 foe_held=3 stuns=1")]
    [InlineData("stun while_he_sways", "damage=20")]
    [InlineData("stun forget_the_pain", "stuns=0")]
    [InlineData("stun gavel", "damage=39")]
    [InlineData("stun end chop", "damage=9")]
    [InlineData("headbutt pull_punch", "meter=13 damage=16")]
    [InlineData("while_hot stun", "action=30")]
    [InlineData("big_voice", "maxMeter=70")]
    [InlineData("bottle_up let_go", "life=56 green=0")]
    [InlineData("bottle_up end pick_fruit", "green=1 action=32")]
    [InlineData("bottle_up vine_whip", "damage=9 green=3")]
    [InlineData("swallow_it turn_black", "damage=27 black=0")]
    [InlineData("old_grudge", "black=4")]
    [InlineData("swallow_it swallow_it spit_ink", "poison=6 black=0")]
    [InlineData("cracked_jar", "life=46 black=5 held=1")]
    [InlineData("whet fan_the_flames", "red=4")]
    [InlineData("whet mask_black", "red=0 black=4")]
    [InlineData("whet motley hold_breath", "red=4 blue=3")]
    [InlineData("encore chop chop", "damage=18")]
    [InlineData("foe_copied_face=1 shield=20 chop", "shield=14 damage=0")]
    [InlineData("change_face", "held=1")]
    [InlineData("seeing_red", "chopCost=0")]
    [InlineData("seeing_red no_blue=1 end", "bluePlayable=False")]
    [InlineData("deep_breath deep_breath take_a_bow", "damage=6 held=0")]
    [InlineData("into_the_spine", "shield=10")]
    [InlineData("louder_and_louder", "damage=8")]
    [InlineData("one_more_kick", "damage=9")]
    [InlineData("red_flags", "red=1")]
    [InlineData("read_the_room", "shield=15")]
    [InlineData("chop horse_stance", "shield=174 action=0")]
    [InlineData("keep_the_beat chop chop", "shield=4")]
    [InlineData("stare_back drown_him_out", "purple=1 foe_held=3")]
    [InlineData("paper_gag", "foe_held=6")]
    [InlineData("bottle_up puffed_cheeks", "shield=9 green=3")]
    [InlineData("third_drum third_drum third_drum", "damage=23")]
    [InlineData("one_price", "chopCost=1")]
    [InlineData("bite_and_hold whole_book", "life=53")]
    [InlineData("too_stubborn life=1 swallow_it end", "life=30")]
    [InlineData("still_water raise_cover raise_cover end", "shield=5")]
    [InlineData("raise_cover end", "shield=0")]
    [InlineData("plaster", "life=57")]
    [InlineData("top_up", "held=4")]
    [InlineData("deep_breath fan_of_cards", "shield=8")]
    [InlineData("pinned_cover foe_gnaws", "damage=4 life=45")]
    [InlineData("cut_in foe_gnaws foe_gnaws", "life=45")]
    [InlineData("paper_double foe_gnaws foe_gnaws foe_gnaws", "life=44")]
    [InlineData("paper_double end foe_gnaws foe_gnaws foe_gnaws", "life=35")]
    [InlineData("all_nighter end", "action=30")]
    [InlineData("paper_double_2 foe_gnaws foe_gnaws foe_gnaws", "life=44 damage=12")]
    [InlineData("whet end chop", "damage=7")]
    [InlineData("double_fold", "damage=8")]
    [InlineData("whet headbutt_2", "meter=19")]
    [InlineData("foe_shield=7 rip_2", "shield=7 damage=8")]
    [InlineData("whet hold_breath_2", "red=0 blue=6")]
    [InlineData("stare_back shout_2", "meter=21 purple=0")]
    [InlineData("stare_back nearly_stunned shout_2", "stuns=1 purple=3")]
    [InlineData("stun gavel_2", "damage=39 foe_held=2")]
    [InlineData("while_hot_2 stun chop", "damage=18")]
    [InlineData("bottle_up let_go_2", "life=56 green=2")]
    [InlineData("swallow_it swallow_it_2", "black=6 shield=6")]
    [InlineData("cracked_jar_2", "life=46 held=1")]
    [InlineData("deep_breath deep_breath take_a_bow_2", "damage=6 shield=16")]
    [InlineData("whet deep_breath deep_breath tear_the_script_2", "red=4 held=2")]
    [InlineData("whet pull_a_face_2", "shield=6")]
    [InlineData("hold_breath raise_the_roof", "damage=15 shield=9 blue=0")]
    [InlineData("iron_brow foe_gnaws", "life=48")]
    [InlineData("hold_breath hold_breath_2", "blue=7")]
    [InlineData("whet stare_back_2", "red=0 purple=6")]
    [InlineData("whet whirl_2", "damage=24 action=28")]
    [InlineData("swallow_it spit_ink_2", "poison=3 black=3")]
    [InlineData("whet let_go", "life=54 red=0")]
    [InlineData("whet whole_book_2", "damage=40 red=0")]
    [InlineData("whet throw_himself_2", "life=48 red=4")]
    [InlineData("gift_2", "foe_held=6 held=1")]
    [InlineData("twins_2", "held=2")]
    [InlineData("swallow_it turn_black_2", "damage=27 life=53")]
    [InlineData("too_stubborn_2 life=1 swallow_it end", "life=30 red=6")]
    [InlineData("bottle_up another_ring_2", "maxLife=103 green=6")]
    [InlineData("foe_gnaws foe_gnaws plaster_2", "life=54")]
    [InlineData("chop pay_them_off_2", "shield=10 foe_held=4")]
    [InlineData(":chop :raise_cover whet_2", "red=2 freeCards=1")]
    [InlineData("raise_cover cover_slam_2", "damage=5")]
    [InlineData("raise_cover stun cover_slam_2", "damage=14")]
    [InlineData("pinned_cover_2 foe_gnaws foe_gnaws", "damage=9")]
    [InlineData("raise_cover :chop one_more_layer_2", "shield=10 held=0")]
    [InlineData("still_water_2 raise_cover raise_cover end", "shield=5 damage=5")]
    [InlineData("stun forget_the_pain_2", "stuns=0 held=1")]
    [InlineData("end forget_the_pain_2", "held=0")]
    [InlineData("big_voice_2 stun", "foe_held=0")]
    [InlineData("stun", "foe_held=3 foe_owed=0")]
    [InlineData("foe_owed stun", "foe_held=3 foe_owed=5")]
    [InlineData("foe_owed big_voice_2 stun", "foe_held=0 foe_owed=5")]
    [InlineData("bottle_up_2 foe_gnaws foe_gnaws", "green=5")]
    [InlineData("bottle_up_2 raise_cover foe_gnaws end foe_gnaws", "green=4")]
    [InlineData("bottle_up vine_whip_2", "damage=9 foe_held=5")]
    [InlineData("bottle_up bottle_up vine_whip_2", "damage=18 foe_held=4")]
    [InlineData("whet cut_in_2 foe_gnaws foe_gnaws", "red=5 life=45")]
    [InlineData("deep_breath_2 deep_breath_2", "shield=16 action=29")]
    [InlineData("whet louder_and_louder_2", "damage=24")]
    [InlineData("keep_the_beat_2 chop keep_the_beat_2 chop", "shield=13")]
    [InlineData("paper_gag_2 paper_gag_2", "meter=15 foe_held=7")]
    [InlineData("bite_and_hold_2 whole_book", "life=53")]
    [InlineData("bite_and_hold_2 foe_gnaws whole_book", "life=51")]
    [InlineData("bottle_up puffed_cheeks_2 end", "shield=12")]
    [InlineData("bottle_up puffed_cheeks_2 end end", "shield=0")]
    [InlineData("one_price_2", "held=2 chopCost=1")]
    public void Cards_do_what_they_say(string plays, string results)
    {
        // The cards drawn at the start of the battle must not count in held or feed effects that
        // look at the hand. The rune and skill rows come through here too, so they also start with
        // an empty hand.
        Player.AllHandToGrave();
        Check(plays, results);
    }

    /// <summary>"+name" is the buff that his rune of that name brings.</summary>
    [Theory]
    [InlineData("+cracker chop chop", "red=1 damage=13")]
    [InlineData("+string whet end", "red=2")]
    [InlineData("+double_bang chop chop chop", "damage=24")]
    [InlineData("+rocket whet whet end", "action=31")]
    [InlineData("+snapper stare_back stun", "red=4 purple=0")]
    [InlineData("+shard raise_cover hold_breath raise_cover", "damage=6")]
    [InlineData("+lidded_cup hold_breath action=1 end", "blue=3")]
    [InlineData("+water_pot hold_breath end", "blue=3")]
    [InlineData("+water_pot hold_breath hold_breath end", "blue=3")]
    [InlineData("+brush_rest hold_breath raise_cover end", "damage=5")]
    [InlineData("+vase raise_cover end", "action=31")]
    [InlineData("+vase end", "action=30")]
    [InlineData("+bell stun", "held=2")]
    [InlineData("+cymbals stare_back nearly_stunned tickle", "damage=12")]
    [InlineData("+gong stun", "opening=3")]
    [InlineData("+wooden_fish stare_back stun", "stuns=0 purple=0")]
    [InlineData("+chime stun tickle", "action=31")]
    [InlineData("+bean end", "green=2")]
    [InlineData("+sprout bottle_up end", "green=6")]
    [InlineData("+sprout bottle_up chop chop end", "green=4")]
    [InlineData("+trellis bottle_up gnawed", "life=48")]
    [InlineData("+pod bottle_up bottle_up bottle_up end", "damage=18 green=8")]
    [InlineData("+bean_jar bottle_up bottle_up", "action=29")]
    [InlineData("+blot swallow_it end", "damage=6 life=47")]
    [InlineData("+ink_stick swallow_it chop", "black=4")]
    [InlineData("+inkstone swallow_it end end", "life=50")]
    [InlineData("+inkstone swallow_it swallow_it end", "life=44")]
    [InlineData("+ink_line swallow_it end", "action=31")]
    [InlineData("+bald_brush swallow_it chop swallow_it chop", "damage=15")]
    [InlineData("+paint_dish whet whet hold_breath", "shield=6")]
    [InlineData("+face_brush hold_breath stare_back", "damage=10")]
    [InlineData("+mirror whet hold_breath", "action=29 held=1")]
    [InlineData("+face_cloth end", "action=31")]
    [InlineData("+beard bottle_up end", "masks=1")]
    [InlineData("+drumsticks whet chop chop chop", "red=3")]
    [InlineData("+rattle_drum chop chop chop chop", "action=28")]
    [InlineData("+clappers raise_cover foe_gnaws", "shield=2")]
    [InlineData("+waist_drum whet deep_breath", "red=4")]
    [InlineData("+hall_drum chop chop chop chop chop", "damage=36")]
    [InlineData("+headdress motley hold_breath bottle_up end", "blue=3 green=5")]
    [InlineData("+back_flags end end chop chop", "damage=18 grave=3")]
    [InlineData("+back_flags end life=20 plaster", "life=34 grave=1")]
    [InlineData("+ticket whet stun", "red=5")]
    [InlineData("+ticket stun", "red=0")]
    [InlineData("+melon_seeds deep_breath gnawed", "life=50")]
    [InlineData("+towel chop chop stun", "held=1 action=28")]
    [InlineData("+teapot stun", "mana=6")]
    [InlineData("+red_packet chop stun chop", "coins=2")]
    [InlineData("+snow_globe chop chop gnawed", "life=50")]
    [InlineData("+paste_pot deep_breath deep_breath end", "life=52")]
    [InlineData("+dropper chop chop chop chop chop", "poison=1")]
    [InlineData("+whistle deep_breath deep_breath dusk deep_breath dusk", "limp=2")]
    public void Runes_do_what_they_say(string plays, string results) => Cards_do_what_they_say(plays, results);

    /// <summary>"!name" uses his skill of that name.</summary>
    [Theory]
    [InlineData("whet !call", "red=4 mana=0")]
    [InlineData("!wipe", "masks=1 mana=0")]
    [InlineData("!gale", "action=32 mana=0")]
    [InlineData("hold_breath !close", "shield=9 meter=9 blue=0")]
    public void Skills_do_what_they_say(string plays, string results) => Cards_do_what_they_say(plays, results);

    /// <summary>With a full hand, rage of every colour and an open enemy, each card can be played, previewed and undone.</summary>
    [Fact]
    public void Every_card_of_a_hero_can_be_played()
    {
        // Cards that can't be played are collected rather than failing at once, so one run names
        // them all.
        var unplayable = new List<string>();
        // Leaves out ids from 90000 upwards and rows whose condition is exactly the text
        // AlwaysFail==1, which could never pass the check below. All the others are played one
        // after another in the same battle, so each pass first has to undo what the card before it
        // did.
        foreach (var row in ConfigureManager.Instance.GetAllCard()!.Values
            .Where(row => row.id < 90000 && row.Conditions != "AlwaysFail==1"))
        {
            // The buffs are given again on every pass, since earlier cards may have spent them.
            Give(Player, 999003, 1);
            new[] { 999011, 999021, 999031, 999041, 999051, BuffLogicManager.Shield }.ToList().ForEach(buff => Give(Player, buff, 5));
            // This is the buff that the name opening reads, here laid on the enemy for cards that
            // need it.
            Give(Enemy, 999001, 1);
            Give(Player, 1000001, 1); // As if a ring held a reagent.
            // Resets his life, so that what cards cost him doesn't add up over the whole table. At
            // 49 of 100 he can also be healed.
            Player.heroData.hp = Life - 1;
            // Lifts bans on card types that an earlier card may have left, which would make later
            // cards unplayable. ToList copies the types first, because the collection must not
            // change while it is being walked.
            Player.forbidCardTypes.ToList().ForEach(Player.DelForbidCardTypes);
            Player.Action = 30;
            // Keeps at most five cards, dropping those at the front first. The card to be tried is
            // then the sixth at most and fits well within the hand limit of 10, even after cards
            // that draw.
            while (Player.HandNum > 5)
            {
                Player.HandToGrave(Player.cardHands[0]);
            }

            // The card must be in his hand before it is simulated and played.
            var card = Player.AddHandCard(BattleData_Card.CreateCard(row.id, Player)!)!;
            // The simulation has to come before the check, which reads the card's Result.
            CardSimulationManager.Simulate(card, isFilterSpecialWhenSimulator: true);
            if (!card.Result.IsCanPlay())
            {
                unplayable.Add($"{row.id} {row.name}: {card.Result}");
                // The card stays in his hand; the trimming on a later pass clears it away.
                continue;
            }

            Battle.Play(card);
            // Unlike an unplayable card, an error ends the test at once, and the message names the
            // card that was just played.
            Assert.True(Errors.Count == 0, $"{row.id} {row.name}: {string.Join(' ', Errors)}");
            // Once a card has ended the battle there is nothing left to play the next one in.
            if (Battle.IsOver)
            {
                break;
            }
        }

        // On failure this shows the collected entries, each with the card's id, name and result.
        Assert.Empty(unplayable);
    }

    /// <summary>
    /// Some words are taken over from the base class to suit this hero's rows, and others exist
    /// only here.
    /// </summary>
    protected override void Act(string play)
    {
        switch (play)
        {
            // The enemy's five cards have to go before the turn ends, or it would have them for
            // its own turn; this way gnawed costs a single hit, from 50 to 45 life. His own hand
            // is emptied only afterwards, because the new turn may have drawn cards: end
            // forget_the_pain_2 expects held=0.
            case "end" or "gnawed":
                Enemy.AllHandToGrave();
                base.Act(play);
                Player.AllHandToGrave();
                break;
            // This rune needs four layers of its buff, so it must not reach the default case. One
            // hold_breath or two before the end must both leave 3 blue.
            case "+water_pot":
                Player.AddBuff(Buff("water_pot"), 4, isFromRune: true);
                break;
            // Marks the cards that the enemy holds at this moment, so it has to stand before the
            // stun. After foe_owed stun, three cards are still in its hand but foe_owed is 5,
            // since that name counts all of its cards wherever they are.
            case "foe_owed":
                Enemy.cardHands.ForEach(static card => card.IsOwedTurn = true);
                break;
            // One point short of the usual 100, so the next hit that adds to the meter stuns.
            case "nearly_stunned":
                Enemy.heroData.dizziness = 99;
                break;
            // Lets the enemy attack in the middle of his turn, without ending it. This matters for
            // effects that last one turn: after paper_double three attacks leave 44 life, but with
            // an end in between each costs the full 5 and leaves 35.
            case "foe_gnaws":
                // The enemy needs action to pay for the card, as it isn't its turn.
                Enemy.Action = 1;
                // Uses up a held Tickle first, which lowers foe_held; a new one is made only when
                // there is none, as after an end.
                Enemy.PlayCard(Enemy.GetHandCard(Tickle) ?? Enemy.AddHandCard(BattleData_Card.CreateCard(Tickle, Enemy)!)!);
                // Runs what the card has put on the stage, so that the next word or reading sees
                // its outcome.
                Battle.Stage.Run();
                break;
            // Brings about a real stun by playing a headbutt: with the meter at 91 of 100, the hit
            // has only 9 to add. Cards and runes that answer to a stun are therefore set off in
            // the usual way, which setting a flag wouldn't do.
            case "stun":
                Enemy.heroData.dizziness = 91;
                Battle.Play(Hold("headbutt"));
                // Restored after the hit, so that the damage of a row leaves out the headbutt: the
                // 9 in stun chop is the chop's alone.
                Enemy.heroData.hp = EnemyLife;
                break;
            default:
                base.Act(play);
                break;
        }
    }

    /// <summary>
    /// The five colours share one arm, which builds the buff's name from the word, so red reads
    /// rage_red. The bluePlayable reading asks only whether the type of raise_cover is forbidden,
    /// not whether he holds such a card or can pay for it. The masks are found by name prefix among
    /// all his cards, not just those in his hand. The stuns come from the battle's record, so they
    /// count stuns that happened rather than the present state of the meter.
    /// </summary>
    protected override object Measure(string name) => name switch
    {
        "foe_owed" => Enemy.GetAllCard().Count(static card => card.IsOwedTurn),
        "opening" => Enemy.getBuffLayer(999001),
        "masks" => Player.GetAllCard().Count(card => card.config.name.StartsWith("card_mask_", StringComparison.Ordinal)),
        "chopCost" => Player.GetAllCard().Find(card => card.config.id == 101)!.TempActionCost,
        "bluePlayable" => !Player.IsForbidCardType(Make("raise_cover").Type),
        "meter" => Enemy.heroData.dizziness,
        "maxLife" => Player.heroData.maxhp,
        "maxMeter" => Enemy.heroData.maxDizziness,
        "stuns" => Battle.Center.BattleRecordManager.GetStunCount(),
        "red" or "blue" or "purple" or "green" or "black" => Player.getBuffLayer(Buff("rage_" + name)),
        _ => base.Measure(name),
    };

    /// <summary>
    /// Lays a buff on a role through the game's own command, run at once on the battle's centre.
    /// The role is both giver and target: its side is passed as the source, and isTargetSelf points
    /// the command back at it. So the same call serves the hero and the enemy.
    /// </summary>
    private void Give(BattleData_Role role, int buff, int layers) =>
        new StrikeCommandRoleAddBuff(role.isPlayer, isTargetSelf: true, buff, layers, role, intention: null).DealData(Battle.Center);
}
