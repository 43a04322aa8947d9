namespace Dusmere.Simulator;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;

/// <summary>Tries every card that a hero can be offered: a card that never helps, or always, isn't worth a thought.</summary>
internal static class CardTrial
{
    private const int Copies = 2;

    public static bool Run(Options options, TextWriter output)
    {
        int[] monsters = [.. options.Monsters().Select(row => row.ID)];
        output.WriteLine($"{"card",-36} {"won",6} {"life lost",10} {"rounds",7} {"played",7}");
        bool isFine = Try("the deck as it is", []);
        foreach (var card in Catalogue.OfferedCards(options.Job)
            .Where(card => card.id >= options.Cards.First && card.id <= options.Cards.Last))
        {
            isFine &= Try($"{card.id} {card.name}", [.. Enumerable.Repeat(card.id, options.Copies ?? Copies)]);
        }

        return isFine;

        // Every card meets the same monsters, spread over the whole table, with the same heroes and seeds.
        bool Try(string name, IReadOnlyList<int> added)
        {
            var total = BattleRunner.Run(
                options with { First = [.. options.First, .. options.Added], Added = added },
                (arena, number) => arena.Play(monsters[(long)number * monsters.Length / options.Count], options.Seed + number));
            double rounds = total.Mean(total.Rounds);
            double plays = total.Mean(total.AddedPlays);
            output.WriteLine(FormattableString.Invariant(
                $"{name,-36} {total.Mean(total.Wins),6:0%} {total.LifeLost,10:0.0%} {rounds,7:0.0} {plays,7:0.00}")
                + (total.Unfinished > 0 ? $"  {total.Unfinished} without an end" : ""));
            total.ErrorTexts.ToList().ForEach(error => output.WriteLine("  " + error));
            return total.Errors == 0;
        }
    }
}
