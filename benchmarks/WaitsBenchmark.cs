/*
 * Plays the same run numbers at battle speed 0 and then at 1, and prints a row for each kind of
 * wait with both speeds side by side. Play gathers a WaitingTimes for each run on the screen; Run
 * then joins their values by kind and sorts them, since Median expects a sorted list. OpenDeck is
 * a measurement of its own, in a separate host, and fills the normal column alone.
 */
namespace Dusmere.Benchmarks;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.Simulator;

/// <summary>
/// Plays whole runs through the real screens, in normal and in fast fights, and tells for how long the player could do nothing.
/// All in game time.
/// </summary>
internal static class WaitsBenchmark
{
    private const int Runs = 3;
    private const int CardsOfBook = 29;

    private static readonly string[] Wanted =
    [
        "end of turn -> own turn", "fight begins -> first card", "rewards -> map",
        "next floor", "the boss wakes", "last blow -> victory window",
    ];

    /// <param name="options">How many runs, and the number of the first.</param>
    public static int Run(string[] options)
    {
        // "2 5" plays the runs 5 and 6. The second number counts only when there are exactly two.
        var numbers = options.Select(static text => int.Parse(text, CultureInfo.InvariantCulture)).ToList();
        int count = numbers is [var wanted, ..] ? wanted : Runs;
        int first = numbers is [_, var from] ? from : 1;
        // ToArray plays the runs here and once; without it, each later use of the speeds would
        // play them again.
        var speeds = new[] { 0, 1 }.Select(speed => Play(speed, count, first)).ToArray();
        Console.WriteLine($"{"seconds until the player can act",-34}{"a run",8}{"normal",10}{"fast",8}   minutes a run");
        // The wanted kinds come first and in their order, with zeros if they did not occur; other
        // kinds that were met follow.
        foreach (string kind in Wanted.Union(speeds.SelectMany(static runs => runs).SelectMany(static run => run.Kinds)))
        {
            var all = speeds.Select(runs => runs.SelectMany(run => run.Of(kind)).Order().ToList()).ToArray();
            // Seconds of all runs, shared out by run and turned into minutes: 540 s in 3 runs give
            // 3.
            double[] minutes = speeds.Zip(all, static (runs, list) => list.Sum() / runs.Count / 60).ToArray();
            // A mean over both speeds: 30 waits in 3 normal and 3 fast runs give 5.
            double often = (double)all.Sum(static list => list.Count) / speeds.Sum(static runs => runs.Count);
            Console.WriteLine(FormattableString.Invariant(
                $"{kind,-34}{often,8:0.#}{Median(all[0]),10:0.0}{Median(all[1]),8:0.0}{minutes[0],10:0.0}{minutes[1],6:0.0}"));
        }

        Console.WriteLine(FormattableString.Invariant($"{$"the deck's page with {CardsOfBook} cards",-34}{"",8}{OpenDeck(),10:0.0}"));
        Console.WriteLine(FormattableString.Invariant(
            $"{"all of a run, in minutes",-34}{"",8}{Minutes(speeds[0]),10:0.0}{Minutes(speeds[1]),8:0.0}"));
        return 0;
    }

    /// <summary>
    /// For an even count this is the upper of the two middle values: of four, the third.
    /// </summary>
    private static double Median(List<double> sorted) => sorted.Count == 0 ? 0 : sorted[sorted.Count / 2];

    private static double Minutes(List<WaitingTimes> runs) => runs.Average(static run => run.Whole()) / 60;

    private static List<WaitingTimes> Play(int speed, int count, int from)
    {
        var watched = new List<WaitingTimes>();
        for (int number = from; number < from + count; number++)
        {
            var run = new ScreenRun(new Options { IsSensible = true, IsOnScreen = true }, number)
            {
                Prepare = () =>
                {
                    // The same run is played without a screen first.
                    if (Host.Current is not null)
                    {
                        // Reached only in the pass that has a host, so a run adds one entry to the
                        // list and not two.
                        Preferences.Current.SetInt(BattleAnimData.key_battleSpeed, speed);
                        watched.Add(new WaitingTimes());
                    }
                },
            };
            run.Play();
            run.Faults.ForEach(Console.Error.WriteLine);
        }

        return watched;
    }

    private static double OpenDeck()
    {
        using var host = new HeadlessHost(StartOptions.Parse(["--fast", "--scene", "Campsite_new"], GameStart.OptionNames));
        EngineConsole.Current.OutputEnabled = false;
        Guide.GuideManager.Instance.PassOverEverything();
        GameStart.Begin(host.Options);
        host.Run(3);
        SampleStages.Enter(SampleStage.Run);
        var cards = PlayerData.Instance.Hero.cards;
        // Fills the deck up to 29: 12 cards get 17 copies of the first, 29 or more get none. The
        // loop below ends only when that many cards are on the page, so the deck must hold them.
        cards.AddRange(Enumerable.Repeat(cards[0], CardsOfBook).Take(int.Max(0, CardsOfBook - cards.Count)));
        double start = host.Loop.Clock.UnscaledNow;
        var book = PopupWindowManager.Instance.showPopupWindow<UIHeroInfoPopWindow>()!;
        book.ShowIndex = UIHeroInfoPopWindow.DeckPage;
        while (book.Object.GetAllBelow<CardItem>().Count() < CardsOfBook)
        {
            host.Frame();
        }

        return host.Loop.Clock.UnscaledNow - start;
    }
}
