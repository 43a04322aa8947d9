/*
 * Finds out what the game's tables offer that play never reaches. Survey.Play sends a new Tourist
 * through the runs, and what the tourists and the run records noted is gathered afterwards. Unmet
 * sets this against the rows of a table, while Twice looks for ids that repeat within a single
 * run. The helpers at the end work out which buttons, cards and skills can be met at all.
 */
namespace Dusmere.Simulator;

using System.Collections.Concurrent;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>Sends tourists through every telling, and tells which rows none of them met and what came twice in one run.</summary>
internal static class Census
{
    private static ConfigureManager Tables => ConfigureManager.Instance;

    /// <summary>False when an error was logged.</summary>
    public static bool Run(Options options, TextWriter output)
    {
        // Workers add tourists at the same time, so the bag must bear that. Its order is not that
        // of the runs; a tourist cannot be matched to a record by position.
        var tourists = new ConcurrentBag<Tourist>();
        var runs = Survey.Play(options, (_, seed) =>
        {
            var tourist = new Tourist(seed);
            tourists.Add(tourist);
            return tourist;
        });
        var records = runs.ConvertAll(run => run.Record);

        // The games that Survey.Play opened are disposed with its workers, so this thread opens
        // its own before it reads the tables.
        using var game = new QuietGame();
        Unmet("cards", CardsOfRuns(), records.SelectMany(run => run.CardsTaken.Concat(run.Deck)));
        Unmet(
            "runes",
            Tables.GetRuneConfig()!.Keys,
            records.SelectMany(run => run.Runes).Concat(tourists.SelectMany(tourist => tourist.StartRunes)));
        Unmet("skills and potions", SkillsOfRuns(), tourists.SelectMany(tourist => tourist.Skills));
        Unmet("monsters", Tables.GetAllMonster().Keys, tourists.SelectMany(tourist => tourist.Monsters));
        Unmet("stories", Tables.GetAllRandomEvents().Keys, tourists.SelectMany(tourist => tourist.Stories).Select(told => told.Story));
        Unmet(
            "buttons (page, place)",
            Tables.GetAllStoryBoard().Values.SelectMany(Buttons),
            tourists.SelectMany(tourist => tourist.Pressed));
        Twice("a story", tourists.Select(tourist => tourist.Stories.Select(told => told.Story)));
        // A tourist with a summoned monster is left out whole, as a story may bring back a monster
        // he has met.
        Twice("an ordinary monster that no story called", tourists.Where(tourist => !tourist.HasSummoned)
            .Select(tourist => tourist.Monsters.Where(id => Tables.GetAllMonster()[id].type == 0)));
        return Survey.WriteErrors(runs, output);

        // Works on sets, so repeats do not count and ids outside the rows are ignored: rows 1, 2,
        // 3 with 2, 2, 9 met give "1 of 3 met; never 1 3".
        void Unmet<T>(string what, IEnumerable<T> rows, IEnumerable<T> met)
        {
            var all = rows.ToHashSet();
            var unmet = all.Except(met).Order().ToList();
            string missed = unmet.Count == 0 ? "" : "; never " + string.Join(' ', unmet);
            output.WriteLine($"{what}: {all.Count - unmet.Count} of {all.Count} met{missed}");
        }

        // Each inner sequence is one run. Runs of 5, 5, 7 and of 7 give "came twice in 1 runs: 5",
        // since 7 came once in each. Without repeats the colon at the end is trimmed away.
        void Twice(string what, IEnumerable<IEnumerable<int>> ofRuns)
        {
            var repeats = ofRuns
                .Select(run => run.CountBy(id => id).Where(count => count.Value > 1).Select(count => count.Key).ToList())
                .ToList();
            string which = string.Join(' ', repeats.SelectMany(ids => ids).Distinct().Order());
            output.WriteLine($"{what} came twice in {repeats.Count(ids => ids.Count > 0)} runs: {which}".TrimEnd(' ', ':'));
        }
    }

    // Where a card is asked for, the first button is only for a hero who has none.
    private static IEnumerable<(int Page, int Button)> Buttons(StoryBoard row)
    {
        var page = new RandomEventStoryBoardRuntime(row);
        // Skipping keeps the numbers of the other buttons: three choices on such a page give 1 and
        // 2, not 0 and 1, to match the places that tourists press.
        return Enumerable.Range(0, page.GetChoiceGroups().Count)
            .Skip(page.GetStoryBoardType() == StoryBoardType.WORSHIP_CARD ? 1 : 0)
            .Select(button => (row.ID, button));
    }

    // All that may join a deck, in its first form: what a class offers, souls, element cards and curses.
    private static IEnumerable<int> CardsOfRuns()
    {
        var cards = Tables.GetAllCard()!.Values;
        // The last filter holds for the whole chain and drops ids of 0 or less, such as those of
        // monsters without a soul card. Cards named by several sources may repeat, as Unmet makes
        // a set of them.
        return cards.Where(card => card.preLvCard == 0 && card.GetClasses().Exists(id => id > 0)).Select(card => card.id)
            .Concat(Tables.GetAllMonster().Values.Select(monster => monster.psionicCardId))
            .Concat(cards.SelectMany(card => card.ElementsCardsId.ToIntList('|')))
            .Concat(Tables.defaultConfig.CurseCardPool.ToIntList('|'))
            .Where(id => id > 0);
    }

    /// <summary>
    /// Potions are listed by their effectValue rather than by their own ID, so that they share one
    /// list with the skills.
    /// </summary>
    private static IEnumerable<int> SkillsOfRuns() =>
        Tables.GetDropStaffConfig()!.Values
            .Where(award => (StaffType)award.type is StaffType.Skill or StaffType.Medicine)
            .Select(award => award.num)
            .Concat(Tables.GetAllMedicaments().Values.Where(MedicineShopPrompt.IsPotion).Select(row => row.effectValue));
}
