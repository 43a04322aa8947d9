namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>What the program does once it has a host: names the scenes and opens the first.</summary>
public static class GameStart
{
    public const string Title = "折纸夜谈";

    /// <summary>Options of the program that only this game knows.</summary>
    public static readonly string[] OptionNames = ["scene", "window", "fight", "cards", "developer"];

    public static void Begin(StartOptions options)
    {
        ErrorWatch.Current?.Expect(OrdinaryErrors.All);
        Scenes scenes = GameLoop.Current.Scenes;
        Templates.Current.AddClasses(typeof(GameStart).Assembly);
        scenes.Source = Templates.Current.FindScene;
        if (options["window"] is { } window)
        {
            OpenWindow(window);
            return;
        }

        if (options["fight"] is { } fight)
        {
            scenes.LoadNow("EmptyScene");
            BattleView_FightScene.EnterNow(SingleFight.Parse(fight).Prepare());
            return;
        }

        scenes.LoadNow(options["scene"] ?? "Loading");
    }

    /// <summary>Shows one window alone, for those who work on it.</summary>
    private static void OpenWindow(string name)
    {
        WindowSample sample = WindowSamples.Find(name) ?? throw new FormatException($"There is no window \"{name}\".");
        SampleStages.Enter(sample.Stage);
        sample.Open();
    }
}
