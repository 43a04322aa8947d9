namespace Dusmere.Simulator;

using System.IO;
using System.Linq;
using System.Text.Json.Nodes;

/// <summary>What <c>./simulate.sh</c> does.</summary>
public static class CommandLine
{
    private const string Help = """
        battle [--job N] [--monster ID|all] [--count N] [--seed N] [--player random|sensible] [--threads N] [--add CARD,CARD] [--json]
          Plays whole battles of a new hero against a monster and tells how they went. The first battle has the seed given,
          each further one the next. --add: with more cards in the deck.
        cards [the same options] [--copies N]
          Tries every card that the hero can be offered: what changes when copies of it (2) join the deck, played at the best time?
        """;

    /// <summary>Gives the exit code: 1 when a battle logged an error, 2 when the command makes no sense.</summary>
    public static int Run(string[] args, TextWriter output, TextWriter complaints)
    {
        if (args is not ["battle" or "cards", ..] || Options.Read(args.Skip(1)) is not { } options)
        {
            complaints.WriteLine(Help);
            return 2;
        }

        if (!Catalogue.HasJob(options.Job) || options.Monsters().Count == 0)
        {
            complaints.WriteLine(Catalogue.HasJob(options.Job) ? $"There is no monster {options.Monster}." : $"There is no job {options.Job}.");
            return 2;
        }

        bool isFine = args[0] == "cards" ? CardTrial.Run(options, output) : PlayBattles(options, output);
        return isFine ? 0 : 1;
    }

    // As JSON it is one object also for all monsters: the sums, and under "monsters" each of them.
    private static bool PlayBattles(Options options, TextWriter output)
    {
        var total = new Report();
        var monsters = new JsonArray();
        foreach (var monster in options.Monsters())
        {
            var report = BattleRunner.Run(options, monster.ID);
            total.Add(report);
            if (options.IsJson)
            {
                var entry = report.ToJson();
                entry.Insert(0, "monster", monster.ID);
                entry.Insert(1, "name", monster.name);
                monsters.Add(entry);
            }
            else
            {
                output.WriteLine($"{monster.ID} {monster.name}: {report}");
            }
        }

        if (options.IsJson)
        {
            var all = total.ToJson();
            if (options.Monster is null)
            {
                all["monsters"] = monsters;
            }

            output.WriteLine(all.ToJsonString());
        }

        return total.Errors == 0;
    }
}
