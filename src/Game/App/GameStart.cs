/*
 * Turns the start options into the first thing on the screen. Begin checks the content, registers
 * classes and the scene source, switches on optional helpers and then takes one way: a sample
 * window, a single battle, a single floor or an ordinary scene. If several are asked for, they
 * count in that order, unless UseOlderHud takes the window's turn away. An unknown window or scene
 * name ends in a StartException.
 */
namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>What the program does once it has a host: names the scenes and opens the first.</summary>
public static partial class GameStart
{
    public const string Title = "折纸夜谈";

    private const string FirstScene = "Loading";
    private const float SecondsUntilFirstTurn = 6;

    /// <summary>Options of the program that only this game knows.</summary>
    public static readonly StartOption[] Options =
    [
        new("scene", "NAME", "start in that scene"),
        new("window", "NAME", "show the sample of one window"),
        new("list", "windows", "print the names of those samples"),
        new("fight", "JOB:MONSTER[:SEED]", "start in a battle, such as warrior:1101; nothing is saved"),
        new("floor", "FLOOR[:DIFFICULTY[:SEED]]", "start a run on that floor, from 1 to 4; nothing is saved"),
        new("cards", "ID[,ID...]", "the cards that --scene CardSheet shows: thirty from one id on, or those listed"),
        new(DeveloperTools.Option, "", "switch the developer tools on; F1 opens them"),
        new("ledger", "", "print what the player owns whenever it changes"),
        new(Prompter.Option, "", "for scripts: F9 marks what the sensible player would touch next"),
    ];

    public static string[] OptionNames => Array.ConvertAll(Options, static option => option.Name);

    public static void Begin(StartOptions options)
    {
        ErrorWatch.Current?.Expect(OrdinaryErrors.All);
        if (!Resources.Current.Exists("Scenes/" + FirstScene))
        {
            throw new StartException($"The game's content is missing in {Resources.Current.Root}.");
        }

        Host.Current?.ShowIcon("AppIcon", "Lantern");
        // Closing the window goes through WayOut.Take, which tries to save before it quits.
        // Without a host there is nothing to close, and the line does nothing.
        Host.Current?.Closing = WayOut.Take;
        var scenes = GameLoop.Current.Scenes;
        Templates.Current.AddClasses(typeof(GameStart).Assembly);
        if (Host.Current is WindowHost)
        {
            Templates.Current.StudyClasses();
            if (!options.IsAutomatic)
            {
                // A player should not meet the same tune and the same tips every evening.
                ShowRandom.Current.Seed(Random.Shared.Next());
            }
        }

        SortingLayers.Current.Order("WindowsLayer", "TipsLayer", "LogLayer");
        // Must be set before the first LoadNow below, as scenes are found through it.
        scenes.Source = Templates.Current.FindScene;
        if (options["ledger"] is not null)
        {
            Ledger.Keep();
        }

        if (options[Prompter.Option] is not null)
        {
            Prompter.SitDown();
        }

        CardSheet.CheckOption(options["cards"]);
        string? fight = options["fight"];
        // Stands before the ways below, so that the store is detached before any of them makes a
        // hero.
        if (options["window"] is not null || fight is not null || options["floor"] is not null)
        {
            // Samples, single fights and floors make heroes of their own, which must never be saved over the player's.
            Preferences.Detach();
        }

        // Comes before OpenWindow, which refuses developer windows while the tools are off.
        if (options[DeveloperTools.Option] is not null || ServiceSettings.AsksForDeveloperTools())
        {
            DeveloperTools.Instance.SwitchOn();
        }

        bool isWithOlderHud = false;
        UseOlderHud(options, ref fight, ref isWithOlderHud);
        // With the flag set by UseOlderHud, the window option is passed over here and the start
        // goes on to the battle, floor or scene.
        if (!isWithOlderHud && options["window"] is { } window)
        {
            OpenWindow(window);
            return;
        }

        if (fight is not null)
        {
            // A time given with the option stays; otherwise six seconds are set before the battle
            // begins.
            options.After = options["after"] is null ? SecondsUntilFirstTurn : options.After;
            scenes.LoadNow("EmptyScene");
            BattleView_FightScene.FightNow(SingleFight.Parse(fight).Prepare());
            return;
        }

        if (options["floor"] is { } floor)
        {
            scenes.LoadNow("EmptyScene");
            SingleFloor.Parse(floor).Enter();
            return;
        }

        string scene = options["scene"] ?? FirstScene;
        // The name may come from the player, so it is checked before loading. The first scene has
        // passed the same check above.
        scenes.LoadNow(Resources.Current.Exists("Scenes/" + scene) ? scene : throw new StartException($"There is no scene \"{scene}\"."));
    }

    /// <summary>
    /// Optional hook: without a body the call drops out, which is why Begin gives isUsed a value
    /// beforehand. Through the references it can replace the battle or claim the start for itself.
    /// </summary>
    static partial void UseOlderHud(StartOptions options, ref string? fight, ref bool isUsed);

    /// <summary>Shows one window alone, for those who work on it.</summary>
    private static void OpenWindow(string name)
    {
        var sample = WindowSamples.Find(name) ?? throw new StartException($"There is no window \"{name}\"; --list windows tells them.");
        if (sample.WindowType.IsAssignableTo(typeof(IDeveloperWindow)) && !DeveloperTools.Instance.IsOn)
        {
            throw new StartException($"{name} is one of the developer tools; --{DeveloperTools.Option} switches them on.");
        }

        // The stage is entered first, so that the window opens with its surroundings in place.
        SampleStages.Enter(sample.Stage);
        sample.Open();
    }
}
