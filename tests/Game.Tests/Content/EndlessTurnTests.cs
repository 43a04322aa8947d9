/*
 * Looks for turns without an end by playing random decks of suspicious cards. For each seed it
 * builds a hero with plenty of life, deals him a deck from the row's cards, gives him all the
 * runes of his kind and plays random playable cards for three turns. A turn that still offers a
 * card after MostPlays plays fails the test. The seed drives the deck, the choice of plays and the
 * game's own two random sources, so a failure can be repeated from the seed in its message.
 */
namespace Dusmere.Game.Tests.Content;

using System;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.QellData;
using Xunit;

public sealed class EndlessTurnTests
{
    private const int MostPlays = 80;

    /// <summary>
    /// Drawing never refills the hero's deck within a turn, so a turn can only go on for ever through cards that come back from the
    /// grave or are made anew. Such cards and those that pay for them are played blindly, with all of the hero's runes at once.
    /// </summary>
    [Theory]
    [InlineData(1, "warrior", "seeing_red_2 tickle_2 forget_the_pain_2 shout_2 stare_back while_hot_2 old_scores_2 change_face_2 "
        + "pull_a_face encore_2 big_voice big_voice big_voice big_voice tear_the_script_2 pick_fruit_2 drown_him_out_2 all_nighter_2 "
        + "twins_2 whet_2 deep_breath_2")]
    [InlineData(3, "samurai", "swallow_turn swallow_turn_2 wind_chime_2 red_plum_2 half_inch_2 drink_ink_2 toss_coin_2 wipe_blade_2 "
        + "shake_branch_2 double_shadow_2 petal_cut_2 two_faces_2 dragonfly_2 hand_on_hilt_2")]
    [InlineData(5, "paladin", "other_cheek_2 second_wind_2 rim_2 scales_2 handbell_2 matins_2 epiphany_2 four_seals_2 tally_2 copying_2 "
        + "great_bell_2 bandage_2 accolade_2 accolade_2")]
    [InlineData(6, "necromancer", "return_2 lantern_2 turn_over_2 rummage_2 borrowed_body_2 vigil_2 shred_2 own_rib_2 ghost_gate_2 "
        + "funeral_2 call_names_2 wax_seal_2 paper_money_2 burn_paper_2 dig_2 trim_2 flute_2 flurry_2 banner_2 soul_carousel "
        + "soul_relic_stage")]
    [InlineData(9, "elementalist", "frizz_2 relay_2 kite_2 fork_2 downstream_2 dew_2 wring_2 crane_mirror crane_thunder rubbing_2 "
        + "second_coat_2 singed_2 skates_2 jar_2 thunderhead_2 rainbow_2 spring_2 mill_2 half_price_2 all_nighter_2 top_up_2 "
        + "carbon_paper_2 haggle_2")]
    [InlineData(10, "alchemist", "fuse_2 thimble_2 prism_2 rinse_2 gilt_2 midas_2 reflux_2 recoil_2 dropper_2 festival echo_2 pinch_2 "
        + "string_2 double_2 decant_2 rainbow_2 match_2 all_nighter top_up half_price_2 gift_2")]
    [InlineData(1, "warrior", "twins_2 wastebasket_2 haggle_2")]
    [InlineData(3, "samurai", "twins_2 wastebasket_2 haggle_2")]
    [InlineData(5, "paladin", "twins_2 wastebasket_2 haggle_2")]
    [InlineData(6, "necromancer", "return_2 twins_2 wastebasket_2 haggle")]
    [InlineData(9, "elementalist", "wastebasket_2 half_price_2 haggle_2 twins_2")]
    [InlineData(10, "alchemist", "twins_2 wastebasket_2 haggle_2")]
    public void No_turn_goes_on_for_ever(int job, string hero, string suspects)
    {
        using var game = new TestGame();
        ConfigureManager.ShareTables();
        var tables = ConfigureManager.Instance;
        // A name may be common, the hero's own or written out in full, such as "soul_carousel".
        // The first row of the table that fits any of the three wins, and a name that fits none
        // throws here, before any battle.
        int[] cards =
        [
            .. suspects.Split(' ').Select(name => tables.GetAllCard()!.Values
                .First(row => row.name == $"card_{name}" || row.name == $"card_{hero}_{name}" || row.name == name).id),
        ];
        var runes = tables.GetAllBuff()!.Values
            .Where(buff => buff.languageName.StartsWith($"rune_{hero}_", StringComparison.Ordinal))
            .ToList();
        for (int seed = 0; seed < Repeats.Of(60); seed++)
        {
            var chance = new Random(seed);
            RandManager.Instance.replaceSysRandom(new SeededRandom(seed));
            GlobalRandom.Current.Seed(seed);
            PlayerData.Instance.heroData = new HeroData
            {
                job = job,
                hp = 9999,
                maxhp = 9999,
                action = 3,
                StartHandNumber = 5,
                cardNum = 5,
                maxHandCard = 10,
            };
            // Both draws put items back. Six picks from the suspects make a small pool and ten
            // picks from that pool make the deck, so it holds six kinds at most and at least four
            // repeats, which makes it likelier that cards feeding each other meet.
            PlayerData.Instance.heroData.cards.AddRange(chance.GetItems(chance.GetItems(cards, 6), 10));
            using var battle = new HeadlessBattle(new BattleFight(1101));
            // The runes are on the hero before Start, so whatever the start sets off already finds
            // them.
            runes.ForEach(rune => battle.Center.BattleDataPlayer.AddBuff(rune.id, 1, isFromRune: true));
            battle.Start();
            // Set after Start, so that the enemy outlasts three turns of up to 80 plays each.
            battle.Center.BattleDataMonster.heroData.hp = battle.Center.BattleDataMonster.heroData.maxhp = 1_000_000;
            battle.Center.BattleDataMonster.heroData.maxDizziness = 100;
            for (int turn = 0; turn < 3; turn++)
            {
                // The playable cards are asked for anew after each play, since a play can add
                // cards or use up what pays for them. The count starts again at 0 every turn.
                for (int plays = 0; battle.GetPlayableCards() is [_, ..] playable; plays++)
                {
                    // Checked before the play: 80 plays may pass, and it fails only if a card is
                    // still playable after them.
                    Assert.True(plays < MostPlays, $"seed {seed}: {string.Join(' ', PlayerData.Instance.heroData.cards.Order())}");
                    battle.Play(playable[chance.Next(playable.Count)]);
                }

                battle.EndTurn();
            }
        }
    }
}
