/*
 * Plays runs with the seeds 1 to 3, one after the other in one window, and prints a line for each.
 * Play repeats a cycle: one timed frame through the host, one answer from Act, then up to six
 * quick frames on the loop. Act finds out what the game waits for and lets a SensibleRunPlayer
 * choose; Fight does so for battles. A run is over when a floor has been reached and the campsite
 * is there again.
 */
namespace Dusmere.Benchmarks;

using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Linq;
using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>
/// Plays whole runs in a real window, and tells the memory and how long the clouds stand still. Only every seventh frame is
/// drawn, and the answers go straight to the rules: otherwise it would take an evening.
/// </summary>
internal static class RunsBenchmark
{
    private const int Runs = 3;
    private const int UndrawnFrames = 6;

    public static int Run(string[] options) => GameWindow.Run("runs", options, static host =>
    {
        Guide.GuideManager.Instance.PassOverEverything();
        LevelManager.IsJumpStartMovieForever = true;
        host.Play("until UIMainMenu 60\nwait 1.5\ntap UIMainMenu/BtnStart\nwait 2");
        Console.WriteLine("run   floor   ms behind the clouds (limit 300): median   longest   "
            + "MB, and without mapped files (limit 400): most     at home   managed");
        for (int run = 1; run <= Runs; run++)
        {
            Play(host, run);
        }
    });

    private static void Play(Host host, int seed)
    {
        var player = new SensibleRunPlayer(seed);
        GlobalRandom.Current.Seed(seed);
        RunRoads.Begin(Job_Type.Warrior, difficulty: 0);
        (int floor, Memory most, double wait) = (0, default, 0);
        var waits = new List<double>();
        do
        {
            long start = Stopwatch.GetTimestamp();
            host.Frame();
            most = most.Max(Memory.Now());
            if (PassCloudManager.Instance.IsPassing)
            {
                // Keeps the longest single frame of this passing of the clouds, not the sum:
                // frames of 40, 210 and 90 ms give 210.
                wait = Math.Max(wait, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
                continue;
            }

            // The first frame after the clouds closes the entry; the reset to 0 keeps it from
            // being added twice.
            if (wait > 0)
            {
                waits.Add(wait);
                wait = 0;
            }

            // No current dungeon counts as 0, and the maximum keeps the deepest floor after the
            // run is left, which the loop's condition and the printed line need.
            floor = Math.Max(floor, PlayerData.Instance.currentDung?.level ?? 0);
            Act(host, player);
            // Stops as soon as clouds appear, since frames behind them must go through the timed
            // call above.
            for (int i = 0; i < UndrawnFrames && !PassCloudManager.Instance.IsPassing; i++)
            {
                host.Loop.Frame(0.1);
                host.Loop.EndFrame();
            }
        }
        while (floor == 0 || CampsiteManager.Find() is null);

        host.Play("wait 8");
        waits.Sort();
        Console.WriteLine(
            $"{seed,3} {floor,7} {waits[waits.Count / 2],42:0} {waits[^1],9:0} "
            + $"{most,48} {Memory.Now(),11} {GC.GetTotalMemory(true) >> 20,9}");
    }

    private static void Act(Host host, SensibleRunPlayer player)
    {
        // The order decides when several are present at once: a film comes before a prompt, and
        // both before the map and the battle.
        if (PopupWindowManager.Instance.GetTopWindow() is UIStartGameMovie film)
        {
            host.Play($"any {film.Object.Name}");
        }
        else if (ScreenRunStage.Top is { } prompt)
        {
            player.Choose(prompt).Give();
        }
        else if (MapGenerator.Instance is { Visit: { } visit } map && map.Get<FindPath>()!.IsOpen)
        {
            player.Move(visit).Give();
        }
        else if (BattleViewManager_Cards.Instance is { } table)
        {
            Fight(player, table);
        }
    }

    private static void Fight(SensibleRunPlayer player, BattleViewManager_Cards table)
    {
        var battle = BattleDataCenter.Instance;
        if (table.Choice.IsOpen)
        {
            var row = table.Choice;
            // One card is chosen per call until the row is valid; then, or when no unselected card
            // is left, the button confirms.
            if (!row.IsValid && row.ShowingCardList.FirstOrDefault(static view => !view.Selected) is { } next)
            {
                row.OnChooseCard(next.CardData);
            }
            else
            {
                InputScript.Find("BtnEnsure")?.Get<Button>()?.Click.Invoke();
            }
        }
        else if (table.IsCardCanOpera && BattleView_FightScene.Instance is { Stage.IsIdle: true } && BattleUINew.Instance!.IsCaughtUp)
        {
            // An answer with neither card nor skill ends the player's round.
            switch (player.NextMove(battle))
            {
                case { Card: { } card }:
                    table.PlayCard(card);
                    break;
                case { Skill: { } skill }:
                    battle.Skills.ExcuteSkillRelease(skill);
                    break;
                default:
                    battle.Events.Raise(new BattleEventPlayerRoundEnd());
                    break;
            }
        }
    }
}
