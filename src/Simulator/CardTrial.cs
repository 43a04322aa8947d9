/*
 * Plays the starting deck and then that deck with copies of one offered card at a time, against
 * the monsters of the options, and prints a line for each. Try sums the battles over the monsters
 * per habit and keeps the best habit's report, from which Run learns whether errors were logged.
 */
namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;

/// <summary>Tries every card that a hero can be offered: a card that never helps, or always, isn't worth a thought.</summary>
internal static class CardTrial
{
    public static bool Run(Options options, TextWriter output)
    {
        output.WriteLine($"{"card",-30} {"won",6} {"life left",10} {"rounds",7} {"played",7} when");
        var first = Try(options, output, "the first deck", []);
        bool isFine = first.Errors == 0;
        foreach (var card in Catalogue.OfferedCards(options.Job))
        {
            // The operator &= doesn't short-circuit, so the remaining cards are still tried after
            // an error.
            isFine &= Try(options, output, $"{card.id} {card.name}", [.. Enumerable.Repeat(card.id, options.Copies)]).Errors == 0;
        }

        return isFine;
    }

    private static Report Try(Options options, TextWriter output, string name, IReadOnlyList<int> added)
    {
        var monsters = options.Monsters();
        // The bare deck is played with the first habit only, a card with them all. Wins decide,
        // and life left only breaks a tie.
        var (habit, total) = Enum.GetValues<Habit>().Take(added.Count == 0 ? 1 : int.MaxValue).Select(habit =>
        {
            var sum = new Report();
            foreach (var monster in monsters)
            {
                // Cards the options already add move into the first deck, so that Added holds the
                // tried card alone.
                sum.Add(BattleRunner.Run(options with { First = [.. options.First, .. options.Added], Added = added, Habit = habit }, monster.ID));
            }

            return (habit, sum);
        }).MaxBy(trial => (trial.sum.Wins, trial.sum.HpLeft));

        output.WriteLine(FormattableString.Invariant(
            $"{name,-30} {total.Mean(total.Wins),6:0%} {total.Mean(total.HpLeft),10:0.0} {total.Mean(total.Rounds),7:0.0} {total.Mean(total.AddedPlays),7:0.0} {habit}"));
        foreach (string error in total.ErrorTexts)
        {
            output.WriteLine("  " + error);
        }

        return total;
    }
}
