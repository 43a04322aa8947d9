namespace Dusmere.Simulator;

using System.IO;
using System.Linq;
using System.Text.Json.Nodes;

/// <summary>What <c>./simulate.sh</c> does.</summary>
public static class CommandLine
{
    private const string Help = """
        run [--job N] [--difficulty 0-3] [--mode normal|challenge|flip] [--account fresh|full] [--player random|sensible]
            [--plan COLOUR] [--count N] [--seed N] [--threads N] [--json] [--last-page] [--from N] [--diary]
          Plays whole runs: how far they get, what ends them, life lost by monster, which cards and runes are taken and played.
          --plan: the sensible player prefers cards of that colour (red, blue, purple, green, grey, golden).
          --last-page: key cards drop. --from: begins with that run of the seed. --diary: tells each turn on the error stream.
        run ... --screen [--hand calm|hasty|closing] [--pictures FOLDER]
          Plays them through the real screens, by taps and drags, and tells where the screen hangs or departs from the rules.
          hasty: with double clicks and the back key. closing: the program is also closed and started again at any moment.
        monkey [--count N] [--seed N] [--from N] [--threads N] [--pictures FOLDER]
          Lets so many monkeys click, drag and press keys for five minutes each: in the tutorial, the camp, on the map, in battle.
        kill [--count N] [--seed N] [--from N] [--threads N]
          Kills the real program so many times while it is played: it must start again, go on, and neither lose nor double anything.
        battle [--job N] [--monster ID|all] [--deck typical|first] [--difficulty 0-3] [--account fresh|full] [--player random|sensible]
            [--count N] [--seed N] [--threads N] [--add CARD,CARD] [--json] [--diary]
          Plays battles of the heroes who typically meet the monster, and tells the life they lose. The first battle has the seed
          given, each further one the next. --add: with more cards in the deck.
        survey [--only fresh0,full,last,challenge,flip] [--jobs 1,3] [--player random|sensible] [--count N] [--seed N] [--threads N] [--records FILE]
          Plays so many runs of every hero on every difficulty and account and in both modes, and prints the tables of docs/balance.md.
          --records: also notes each run there, as a line of JSON.
        census [--only ...] [--jobs 1,3] [--count N] [--seed N] [--threads N]
          The same runs by a player who is given every fight: which rows and buttons are never met, and what comes twice in a run.
        career [--seed N] [--count N]
          Plays so many runs (100) on one new account, three a day, and spends in the camp as a player would: tells with which run
          each hero, difficulty and full talent tree came, and which achievements stayed open.
        cards [the same options] [--copies N] [--cards FIRST-LAST]
          Tries every card that the hero can be offered: what changes when copies of it (2) join the deck? A card takes about two
          seconds; --cards tries only those ids.
        upgrades [the same options] [--copies N] [--cards FIRST-LAST]
          Fights the same battles with copies of a card (3) and with its upgrade, in decks that follow the card's colour.
        runes [the same options] [--runes FIRST-LAST]
          Fights the same battles without a rune and with it. Both tell what is gained, and how far chance alone may be off.
        """;

    /// <summary>Gives the exit code: 1 when the game logged an error, 2 when the command makes no sense.</summary>
    public static int Run(string[] args, TextWriter output, TextWriter complaints)
    {
        if (args is not ["run" or "battle" or "cards" or "upgrades" or "runes" or "career" or "survey" or "census" or "monkey" or "kill", ..] || Options.Read(args.Skip(1)) is not { } options)
        {
            complaints.WriteLine(Help);
            return 2;
        }

        if (!Catalogue.HasJob(options.Job) || options.Monsters().Count == 0)
        {
            complaints.WriteLine(Catalogue.HasJob(options.Job) ? $"There is no monster {options.Monster}." : $"There is no job {options.Job}.");
            return 2;
        }

        options = options with { Progress = complaints, Diary = options.WantsDiary ? complaints : null };
        if (args[0] == "career")
        {
            var career = new Career(options, output);
            career.Play();
            return career.Errors.Count == 0 ? 0 : 1;
        }

        if (args[0] is "monkey" or "kill")
        {
            return (args[0] == "kill" ? KillRunner.Run(options, output) : MonkeyRunner.Run(options, output)) ? 0 : 1;
        }

        if (args[0] is "survey" or "census")
        {
            return (args[0] == "survey" ? Survey.Run(options, output) : Census.Run(options, output)) ? 0 : 1;
        }

        if (args[0] == "run")
        {
            return (options.IsOnScreen ? ScreenRunner.Run(options, output) : PlayRuns(options, output)) ? 0 : 1;
        }

        options = options with { Heroes = options.WantsFirstDeck ? null : new TypicalHeroes(options).Grown() };
        bool isFine = args[0] switch
        {
            "cards" => CardTrial.Run(options, output),
            "upgrades" => Duel.OfUpgrades(options, output),
            "runes" => Duel.OfRunes(options, output),
            _ => PlayBattles(options, output),
        };
        return isFine ? 0 : 1;
    }

    private static bool PlayRuns(Options options, TextWriter output)
    {
        var report = RunRunner.Run(options);
        if (options.IsJson)
        {
            output.WriteLine(report.ToJson().ToJsonString());
        }
        else
        {
            report.Write(output);
        }

        return report.Errors == 0;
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
                options.Progress.Write(options.Monster is null ? $"{monster.ID} " : "");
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
