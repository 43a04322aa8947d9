/*
 * Gathers finished runs into sums, which ToJson and Write turn into means and tables. Add takes in
 * one RunRecord and makes an entry for each monster, card, rune or skill when it is first met. The
 * sums are whole numbers and the first run of an error is a minimum, so the order of the calls
 * doesn't matter. Add takes no lock itself, so callers on several threads must hold one. Seconds
 * and ProcessorSeconds are set from outside, before the speeds are read.
 */
namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.Json.Nodes;
using Dusmere.Game;

/// <summary>How some runs went, in sums that don't depend on the order in which they were played.</summary>
public sealed partial class RunReport
{
    /// <summary>
    /// From the last floor of a run to the number of runs that ended there.
    /// </summary>
    private readonly SortedDictionary<int, int> floors = [];
    private readonly SortedDictionary<int, MonsterSums> monsters = [];
    private readonly SortedDictionary<int, ThingSums> cards = [];
    private readonly SortedDictionary<int, ThingSums> runes = [];
    private readonly SortedDictionary<int, ThingSums> skills = [];
    /// <summary>
    /// Keyed by the whole text, so errors that differ in one character are counted apart. Ordinal
    /// order keeps the list the same in each culture.
    /// </summary>
    private readonly SortedDictionary<string, (int Count, int FirstRun)> errors = new(StringComparer.Ordinal);
    private long levels;
    private long deckSizes;
    private long goldEarned;
    private long goldLeft;

    public int Runs { get; private set; }

    /// <summary>Runs in which the last boss fell before the hero ever did.</summary>
    public int Cleared { get; private set; }

    /// <summary>
    /// Time by the clock for all runs together, not a sum over the threads.
    /// </summary>
    public double Seconds { get; set; }

    /// <summary>Unlike the clock's, these don't grow when the machine is busy with other things.</summary>
    public double ProcessorSeconds { get; set; }

    /// <summary>
    /// Counts each occurrence, not the different texts.
    /// </summary>
    public int Errors => errors.Values.Sum(error => error.Count);

    public IEnumerable<string> ErrorTexts =>
        errors.Select(error => $"{error.Value.Count} times, first in run {error.Value.FirstRun}: {error.Key}");

    /// <summary>
    /// Weighs each floor by its runs: two runs to floor 1 and one to floor 3 give 5 / 3, rounded to
    /// 1.67.
    /// </summary>
    public double MeanFloor => Mean(floors.Sum(floor => floor.Key * floor.Value));

    /// <summary>
    /// Objects are keyed by id, in rising order. Under "cards" and "runes", "cleared" is a number
    /// of runs, where the text report shows a share; "endedBy" leaves out monsters that ended no
    /// run.
    /// </summary>
    public JsonObject ToJson() => new()
    {
        ["runs"] = Runs,
        ["cleared"] = Cleared,
        ["meanFloor"] = MeanFloor,
        ["lastFloor"] = Keyed(floors, count => count),
        ["endedBy"] = Keyed(monsters.Where(monster => monster.Value.Ended > 0), sums => sums.Ended),
        ["meanLevel"] = Mean(levels),
        ["meanDeckSize"] = Mean(deckSizes),
        ["meanGoldEarned"] = Mean(goldEarned),
        ["meanGoldLeft"] = Mean(goldLeft),
        ["monsters"] = Keyed(monsters, sums => new JsonObject
        {
            ["name"] = sums.Name,
            ["met"] = sums.Met,
            ["lifeLost"] = sums.MeanLifeLost,
            ["rounds"] = sums.MeanRounds,
            ["ended"] = sums.Ended,
        }),
        ["cards"] = Keyed(cards, sums => new JsonObject
        {
            ["name"] = sums.Name,
            ["offered"] = sums.Offered,
            ["taken"] = sums.Taken,
            ["played"] = sums.Played,
            ["runs"] = sums.Runs,
            ["cleared"] = sums.Cleared,
        }),
        ["runes"] = Keyed(runes, sums => new JsonObject { ["name"] = sums.Name, ["taken"] = sums.Runs, ["cleared"] = sums.Cleared }),
        ["skills"] = Keyed(skills, sums => new JsonObject { ["name"] = sums.Name, ["used"] = sums.Played }),
        ["runsPerSecond"] = Math.Round(Runs / Seconds, 2),
        ["processorSecondsPerRun"] = Math.Round(ProcessorSeconds / Runs, 4),
        ["errors"] = Errors,
        ["errorTexts"] = new JsonArray([.. ErrorTexts.Select(text => JsonValue.Create(text))]),
    };

    internal void Add(RunRecord run)
    {
        // Names are looked up in the tables while this game is open; it is closed when the method
        // returns.
        using var game = new QuietGame();
        var tables = ConfigureManager.Instance;
        int cleared = run.IsCleared ? 1 : 0;
        Runs++;
        Cleared += cleared;
        floors[run.Floor] = floors.GetValueOrDefault(run.Floor) + 1;
        levels += run.Level;
        deckSizes += run.Deck.Count;
        goldEarned += run.GoldEarned;
        goldLeft += run.GoldLeft;
        foreach (var fight in run.Fights)
        {
            Entry(monsters, fight.Monster, id => new MonsterSums(tables.GetAllMonster()[id].name)).Add(fight);
        }

        run.CardsOffered.ForEach(id => Card(id).Offered++);
        run.CardsTaken.ForEach(id => Card(id).Taken++);
        run.CardsPlayed.ForEach(id => Card(id).Played++);
        run.SkillsUsed.ForEach(id => Entry(skills, id, _ => new ThingSums(tables.GetSkill(id)?.name)).Played++);
        // Distinct makes a run count once for a card, however many copies are in the deck: [5, 5,
        // 7] in a cleared run adds one to Runs and one to Cleared of card 5. Cleared can therefore
        // not exceed Runs.
        foreach (var held in run.Deck.Distinct().Select(Card).Concat(run.Runes.Distinct().Select(Rune)))
        {
            held.Runs++;
            held.Cleared += cleared;
        }

        foreach (string text in run.Errors)
        {
            // A new text starts at zero with this run as its first. If run 7 is added before run
            // 3, the minimum still ends at 3.
            var (count, first) = errors.GetValueOrDefault(text, (0, run.Number));
            errors[text] = (count + 1, int.Min(first, run.Number));
        }

        // Fetches the name when the card is first met; a card without a row gets a null name but
        // is still counted.
        ThingSums Card(int id) => Entry(cards, id, _ => new ThingSums(tables.GetNewCard(id)?.name));

        ThingSums Rune(int id) => Entry(runes, id, _ => new ThingSums(tables.GetRune(id)?.name));
    }

    /// <summary>
    /// The assignment gives back the new entry, so callers can change it at once, and make isn't
    /// called for an id already there.
    /// </summary>
    private static T Entry<T>(SortedDictionary<int, T> sums, int id, Func<int, T> make) =>
        sums.TryGetValue(id, out var entry) ? entry : sums[id] = make(id);

    /// <summary>
    /// The cast is needed because a pair of JsonNode doesn't convert to a pair of JsonNode?-typed
    /// values expected by the constructor when T's writer returns a subtype; the ids become text in
    /// the invariant culture.
    /// </summary>
    private static JsonObject Keyed<T>(IEnumerable<KeyValuePair<int, T>> entries, Func<T, JsonNode> write) =>
        new(entries.Select(entry => KeyValuePair.Create(FormattableString.Invariant($"{entry.Key}"), (JsonNode?)write(entry.Value))));

    /// <summary>
    /// An empty report has means of 0 instead of a division by zero.
    /// </summary>
    private double Mean(long sum) => Runs == 0 ? 0 : Math.Round((double)sum / Runs, 2);

    private sealed class MonsterSums(string name)
    {
        /// <summary>
        /// Kept in whole thousandths, because a sum of doubles can depend on the order of adding. A
        /// loss of 0.1875 is stored as 188.
        /// </summary>
        private long lostPerMille;
        private long rounds;

        public string Name => name;

        public int Met { get; private set; }

        public int Ended { get; private set; }

        /// <summary>
        /// Met is at least 1 here, since an entry is made just when a fight is about to be added to
        /// it.
        /// </summary>
        public double MeanLifeLost => Math.Round(lostPerMille / 1000.0 / Met, 3);

        public double MeanRounds => Math.Round((double)rounds / Met, 1);

        public void Add(FightRecord fight)
        {
            Met++;
            Ended += fight.IsLost ? 1 : 0;
            lostPerMille += (long)Math.Round(1000 * fight.LifeLost);
            rounds += fight.Rounds;
        }
    }

    /// <summary>
    /// Shared by three tables: runes fill just Runs and Cleared, skills just Played.
    /// </summary>
    private sealed class ThingSums(string? name)
    {
        public string? Name => name;

        /// <summary>As the reward of a fight.</summary>
        public int Offered { get; set; }

        public int Taken { get; set; }

        public int Played { get; set; }

        /// <summary>Runs that ended with it, and those of them that were cleared.</summary>
        public int Runs { get; set; }

        public int Cleared { get; set; }
    }
}
