/*
 * Turns the words after ./simulate.sh into Options and hands them to the runner of the chosen
 * command. Run parses them against a tree of commands, and each subcommand gets the same kind of
 * action from the local function Command: fold the settings into Options, check job and monster,
 * then play. What play returns becomes exit code 0 or 1, while 2 is kept for words that were
 * refused. Results go to output; refusals, progress and the diary go to complaints, so that the
 * results can be piped.
 */
namespace Dusmere.Simulator;

using System;
using System.CommandLine;
using System.CommandLine.Help;
using System.CommandLine.Invocation;
using System.CommandLine.Parsing;
using System.IO;
using System.Linq;
using System.Text.Json.Nodes;
using static Dusmere.Simulator.Settings;

/// <summary>What <c>./simulate.sh</c> does.</summary>
public static class CommandLine
{
    /// <summary>Gives the exit code: 1 when the game logged an error, 2 when the command makes no sense.</summary>
    public static int Run(string[] args, TextWriter output, TextWriter complaints)
    {
        var words = Commands(output, complaints).Parse(args);
        // Words that don't parse are told apart here, before anything is played. The full help
        // follows only when the root itself could not make sense of them; a mistake within a
        // subcommand gets just its error.
        if (words.Action is ParseErrorAction refusal)
        {
            (refusal.ShowHelp, refusal.ShowTypoCorrections) = (words.CommandResult.Parent is null, false);
            // Both writers are complaints, so that a refusal never mixes with results. What Invoke
            // returns is dropped for 2, as 1 already means a logged error.
            words.Invoke(new InvocationConfiguration { Output = complaints, Error = complaints });
            return 2;
        }

        // Without the default handler an exception leaves this method with its stack trace,
        // instead of being turned into an exit code that looks like a logged error.
        return words.Invoke(new InvocationConfiguration { Output = output, Error = complaints, EnableDefaultExceptionHandler = false });
    }

    /// <summary>
    /// Built anew for each Run, because the actions capture the two writers.
    /// </summary>
    private static Command Commands(TextWriter output, TextWriter complaints)
    {
        // A plain Command brings no help option of its own, as a RootCommand would, so it is added
        // by hand.
        return new("./simulate.sh", "Plays battles and whole runs. "
            + "Ends with 1 when the game logged an error, with 2 when a word makes no sense.")
        {
            new HelpOption(),
            OfRuns(),
            Command(
                "monkey",
                "Lets monkeys click, drag and press keys for five minutes each: in the tutorial, the camp, on the map, in battle.",
                [Count, Seed, From, Threads, Pictures],
                options => MonkeyRunner.Run(options, output)),
            Command(
                "kill",
                "Kills the real program while it is played: it must start again, go on, and neither lose nor double anything.",
                [Count, Seed, From, Threads, Settings.Program],
                options => KillRunner.Run(options, output)),
            Command(
                "battle",
                "Plays battles of the heroes who typically meet the monster, and tells the life they lose."
                    + " The first battle has the seed given, each further one the next.",
                [.. OfBattles, Json],
                options => PlayBattles(WithHeroes(options), output)),
            Command(
                "cards",
                "Tries every card that the hero can be offered: what changes when copies of it (2) join the deck?",
                [.. OfBattles, Copies, Cards],
                options => CardTrial.Run(WithHeroes(options), output)),
            Command(
                "upgrades",
                "Fights the same battles with copies of a card (3) and with its upgrade, in decks that follow the card's colour:"
                    + " tells what is gained, and how far chance alone may be off.",
                [.. OfBattles, Copies, Cards],
                options => Duel.OfUpgrades(WithHeroes(options), output)),
            Command(
                "runes",
                "Fights the same battles without a rune and with it: tells what is gained, and how far chance alone may be off.",
                [.. OfBattles, Runes],
                options => Duel.OfRunes(WithHeroes(options), output)),
            Command(
                "survey",
                "Plays runs of every hero on every difficulty and account and in both modes, and prints the tables of docs/balance.md.",
                [Only, Jobs, Player, Plan, Count, Seed, From, Threads, Records],
                options => Survey.Run(options, output)),
            Command(
                "census",
                "The same runs by a player who is given every fight: which rows and buttons are never met, and what comes twice in a run?",
                [Only, Jobs, Count, Seed, From, Threads, Records],
                options => Census.Run(options, output)),
            Command(
                "career",
                "Plays runs on one new account, three a day, and spends in the camp as a player would:"
                    + " tells with which run each hero, difficulty and full talent tree came, and which achievements stayed open.",
                [Count, Seed, Settings.Diary],
                options => PlayCareer(options, output)),
        };

        Command OfRuns()
        {
            // The only command whose settings can contradict each other, hence built apart: it
            // needs a validator besides its action.
            var run = Command(
                "run",
                "Plays whole runs: how far they get, what ends them, life lost by monster, which cards and runes are taken and played.",
                [
                    Job, Difficulty, Mode, Account, Player, Plan, LastPage, Count, Seed, From, Threads, Json, Settings.Diary,
                    Screen, Hand, Pictures,
                ],
                options => options.IsOnScreen ? ScreenRunner.Run(options, output) : PlayRuns(options, output));
            // Validators work during parsing, so a clash ends as a parse error with 2, before any
            // run starts.
            run.Validators.Add(RefuseWhatDoesNotFitTheScreen);
            return run;
        }

        // Makes a subcommand from its settings and a play function, which gives true when no error
        // was met.
        Command Command(string name, string description, Setting[] settings, Func<Options, bool> play)
        {
            var command = new Command(name, description);
            Array.ForEach(settings, command.Add);
            command.SetAction(words =>
            {
                // Options is immutable: each setting gets the result of the one before and gives
                // the next. What a command doesn't list keeps its default, so monkey, without Job,
                // goes on with job 1.
                var options = new Options { Progress = complaints };
                Array.ForEach(settings, setting => options = setting.Apply(words, options));
                // Checked for every command, also those without a job or monster setting, which
                // pass with the defaults as long as the tables hold them.
                bool hasJob = Catalogue.HasJob(options.Job);
                // An unknown monster shows as an empty list, since Monsters() only filters the
                // table by id. If the job is wrong too, only the job is told.
                if (!hasJob || options.Monsters().Count == 0)
                {
                    complaints.WriteLine(hasJob ? $"There is no monster {options.Monster}." : $"There is no job {options.Job}.");
                    return 2;
                }

                // The wish for a diary becomes a writer only here, after the checks.
                return play(options with { Diary = options.WantsDiary ? complaints : null }) ? 0 : 1;
            });
            return command;
        }
    }

    /// <summary>
    /// The settings shared by the commands that fight single battles; each spreads them into its
    /// own list and adds what it alone needs.
    /// </summary>
    private static Setting[] OfBattles =>
        [Job, Monster, Deck, Difficulty, Account, Player, Plan, Add, Count, Seed, Threads, Settings.Diary];

    // Else they would be passed over in silence.
    private static void RefuseWhatDoesNotFitTheScreen(CommandResult run)
    {
        bool isOnScreen = IsGiven("--screen");
        // The list depends on --screen: "--screen --json" gives "--json doesn't go with
        // --screen.", and "--hand" alone gives "--hand needs --screen." Each unfit name adds an
        // error of its own, so all are told at once.
        string[] unfit = isOnScreen ? ["--plan", "--json", "--diary"] : ["--hand", "--pictures"];
        foreach (string name in unfit.Where(IsGiven))
        {
            run.AddError($"{name} {(isOnScreen ? "doesn't go with" : "needs")} --screen.");
        }

        bool IsGiven(string name) => run.GetResult(name) is not null;
    }

    /// <summary>
    /// Called from within the play functions, so the heroes are grown only after job and monster
    /// have passed the check. Null makes the battles use the hero as he begins his first run.
    /// </summary>
    private static Options WithHeroes(Options options) =>
        options with { Heroes = options.WantsFirstDeck ? null : new TypicalHeroes(options).Grown() };

    private static bool PlayCareer(Options options, TextWriter output)
    {
        var career = new Career(options, output);
        career.Play();
        // Read only after Play, which is what fills the errors.
        return career.Errors.Count == 0;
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
        // Gathers the sums of all monsters; its errors decide the exit code, so one bad battle
        // against any of them is enough for 1.
        var total = new Report();
        var monsters = new JsonArray();
        foreach (var monster in options.Monsters())
        {
            // Every monster is fought with the same options, and so with the same seed and count.
            var report = BattleRunner.Run(options, monster.ID);
            total.Add(report);
            if (options.IsJson)
            {
                var entry = report.ToJson();
                // Put in front, so that each entry opens with whom it is about.
                entry.Insert(0, "monster", monster.ID);
                entry.Insert(1, "name", monster.name);
                monsters.Add(entry);
                // The JSON comes only at the very end, so with many monsters their ids show how
                // far the work has come. Text needs no such sign, as each line is written at once.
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
            // With a single monster the sums are already its report, and a list would only repeat
            // them.
            if (options.Monster is null)
            {
                all["monsters"] = monsters;
            }

            output.WriteLine(all.ToJsonString());
        }

        return total.Errors == 0;
    }
}
