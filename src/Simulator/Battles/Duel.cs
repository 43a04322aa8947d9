/*
 * Measures what upgraded cards or runes are worth by pairing battles. OfUpgrades and OfRunes build
 * one duel per candidate, with two ways to prepare the hero, and hand them to Run. Run lays the
 * battles of the duels end to end in one numbering, so that the threads of BattleRunner share
 * them, and Fight stores a pair of outcomes in its duel. Only when the threads are done are the
 * pairs read, without a lock, for sorting and for the table.
 */
namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>
/// Fights the same battles twice, with one thing changed, and tells what that is worth. Both share the seed, the hero and the
/// monster, but luck soon parts them: so each gain comes with its standard error.
/// </summary>
internal sealed class Duel(string name, Action<JobData, int> before, Action<JobData, int> after)
{
    // Cards of the same colour that join the deck, for a hero's colours are his plans.
    private const int Companions = 5;
    private const int Copies = 3;

    /// <summary>
    /// Battles of one duel may end on several threads at once, so Fight locks the list to add. The
    /// averages over it throw while it is empty.
    /// </summary>
    private readonly List<(BattleOutcome Before, BattleOutcome After)> battles = [];

    /// <summary>
    /// Before minus after, in points of a hundredth of maximum life: losing 0.30 before and 0.25
    /// after is a gain of 5, so a positive number speaks for the change.
    /// </summary>
    private (double Mean, double Error) LifeSaved => Gain(static end => 100 * end.LifeLost);

    private (double Mean, double Error) RoundsSaved => Gain(static end => end.Rounds);

    // Battles that went another way at all.
    private double Changed => battles.Average(static battle => battle.Before == battle.After ? 0.0 : 1);

    public static bool OfUpgrades(Options options, TextWriter output)
    {
        var offered = Catalogue.OfferedCards(options.Job);
        int copies = options.Copies ?? Copies;
        var upgradable = offered.Where(card => card.nextLvCard > 0 && card.id >= options.Cards.First && card.id <= options.Cards.Last);
        return Run(options, output, upgradable.Select(card =>
        {
            // The pool for companions holds basic cards only, without upgraded forms and without
            // the tried card, whose number in the deck would otherwise vary by chance.
            int[] plan =
            [
                .. offered
                    .Where(other => other.cardType == card.cardType && other.preLvCard <= 0 && other.id != card.id)
                    .Select(other => other.id),
            ];
            return new Duel(
                $"{card.id} {card.name}",
                (run, seed) => Join(run._hero!, seed, card.id),
                (run, seed) => Join(run._hero!, seed, card.nextLvCard));

            // They take the place of others, so the deck keeps its size.
            void Join(HeroData hero, int seed, int tried)
            {
                // Seeded afresh for either side, and the tried card is put in without a draw: so
                // from equal decks both sides drop the same cards and get the same companions, and
                // differ in the tried card alone.
                var chance = new Random(seed);
                int[] deck = [.. hero.cards];
                chance.Shuffle(deck);
                hero.cards.Clear();
                // With 3 copies, 8 cards leave the shuffled deck and 8 join: 20 stay 20. A deck of
                // fewer than 8 loses them all and ends with 8.
                hero.cards.AddRange(
                [
                    .. deck.Skip(Companions + copies),
                    .. chance.GetItems(plan, Companions),
                    .. Enumerable.Repeat(tried, copies),
                ]);
            }
        }));
    }

    public static bool OfRunes(Options options, TextWriter output)
    {
        var runes = Catalogue.BattleRunes(options.Job).Where(rune => rune.ID >= options.Runes.First && rune.ID <= options.Runes.Last);
        return Run(options, output, runes.Select(rune =>
        {
            // Both sides first lose the rune, in case the hero already holds it; the second then
            // gets exactly one.
            return new Duel($"{rune.ID} {rune.name}", (run, _) => Lose(run._hero!), (run, _) =>
            {
                Lose(run._hero!);
                run._hero!.EquipRunes.Add(rune.ID);
            });

            void Lose(HeroData hero) => hero.EquipRunes.RemoveAll(held => held == rune.ID);
        }));
    }

    public override string ToString()
    {
        // A verdict needs a gain beyond two standard errors: 3.0 with an error of 1.2 is better,
        // 2.0 is left blank. If no battle changed, gain and error are both 0, and the strict
        // comparisons let it through to the third case.
        var (life, rounds) = (LifeSaved, RoundsSaved);
        string verdict = life.Mean > 2 * life.Error ? "better"
            : life.Mean < -2 * life.Error ? "worse"
            : Changed == 0 ? "changes nothing"
            : "";
        return FormattableString.Invariant(
            $"{name,-36} {life.Mean,10:0.0} {life.Error,6:0.0} {rounds.Mean,13:0.00} {rounds.Error,5:0.00} {Changed,8:0%}  {verdict}");
    }

    private static bool Run(Options options, TextWriter output, IEnumerable<Duel> tried)
    {
        int[] monsters = options.Monster is { } asked ? [asked] : [.. Catalogue.StrongMonsters().Select(row => row.ID)];
        List<Duel> duels = [.. tried];
        // With 100 battles a duel, number 250 is place 50 of duel 2. Seed and monster hang on the
        // place alone, so the duels meet the same series; of 10 monsters, place 50 gets index 5.
        // The product is taken as a long lest it overflow.
        var total = BattleRunner.Run(options with { Count = duels.Count * options.Count }, (arena, number) =>
        {
            int place = number % options.Count;
            duels[number / options.Count].Fight(arena, monsters[(long)place * monsters.Length / options.Count], options.Seed + place);
        });

        output.WriteLine($"{"",-36} {"life saved",10} {"+-",6} {"rounds saved",13} {"+-",5} {"changed",8}");
        // Duels without a complete pair must go before the sorting, which averages. The most
        // useful change comes last.
        duels.Where(duel => duel.battles.Count > 0).OrderBy(duel => duel.LifeSaved.Mean).ToList().ForEach(output.WriteLine);
        total.ErrorTexts.ToList().ForEach(output.WriteLine);
        return total.Errors == 0;
    }

    private void Fight(Arena arena, int monster, int seed)
    {
        // If either battle gives no outcome, neither is kept, so the pairs stay whole.
        if (arena.Play(monster, seed, prepare: run => before(run, seed)) is { } one
            && arena.Play(monster, seed, prepare: run => after(run, seed)) is { } other)
        {
            lock (battles)
            {
                battles.Add((one, other));
            }
        }
    }

    private (double Mean, double Error) Gain(Func<BattleOutcome, double> cost)
    {
        double[] gains = [.. battles.Select(battle => cost(battle.Before) - cost(battle.After))];
        double mean = gains.Average();
        // The sample variance divided by the number of pairs, then its root. Max keeps a single
        // pair from dividing by zero; its error is then 0.
        return (mean, Math.Sqrt(gains.Sum(gain => (gain - mean) * (gain - mean)) / Math.Max(1, gains.Length - 1) / gains.Length));
    }
}
