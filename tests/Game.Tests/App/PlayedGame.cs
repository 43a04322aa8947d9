namespace Dusmere.Game.Tests.App;

using System;
using System.IO;
using System.Numerics;
using Dusmere.Engine;

/// <summary>A whole game without a screen on a fresh data folder.</summary>
internal sealed class PlayedGame : WatchedGame
{
    private readonly string folder = Directory.CreateTempSubdirectory("dusmere").FullName;

    /// <summary>Starts like the program does, or in a scene. Only a newcomer meets the tutorial and the one-time tips.</summary>
    public PlayedGame(
        string? scene = null,
        SystemLanguage language = SystemLanguage.Chinese,
        Action? prepare = null,
        bool isNewcomer = false,
        string? option = null)
    {
        Host = new HeadlessHost(StartOptions.Parse(
            ["--data", folder, "--scene", scene ?? "Loading", .. option?.Split(' ') ?? []],
            GameStart.OptionNames));
        EngineConsole.Current.OutputEnabled = false;
        Watch(warnings: true);
        Preferences.Current.SetInt("Language", (int)language);
        if (!isNewcomer)
        {
            Guide.GuideManager.Instance.PassOverEverything();
        }

        prepare?.Invoke();
        GameStart.Begin(Host.Options);
    }

    public static PopupWindowManager Windows => PopupWindowManager.Instance;

    public HeadlessHost Host { get; }

    /// <summary>A player who has left the film out and stands in the camp.</summary>
    public static PlayedGame InCamp(SystemLanguage language = SystemLanguage.Chinese)
    {
        var game = new PlayedGame(language: language, prepare: static () => LevelManager.IsJumpStartMovieForever = true);
        game.Play("until UIMainMenu\nwait 1.2\ntap UIMainMenu/BtnStart\nwait 2");
        return game;
    }

    /// <summary>A game that stands where the samples of some windows are shown.</summary>
    public static PlayedGame On(SampleStage stage, SystemLanguage language = SystemLanguage.Chinese)
    {
        var game = new PlayedGame("EmptyScene", language);
        SampleStages.Enter(stage);
        AntiAddictionManager.Instance.ResumeCount();
        game.Wait(1.1);
        return game;
    }

    public static bool Shows(string path) => InputScript.Find(path) is not null;

    public static string? TextOf(string path) => InputScript.Find(path)?.Get<Label>()?.Text;

    public void Play(string commands) => Host.Play(commands);

    public void Wait(double seconds) => Host.Run(seconds);

    /// <summary>Clicks at a place, whatever lies there; a click takes as long as a quick hand needs.</summary>
    public void Click(Vector2 place, int times = 1)
    {
        Input.Current.MovePointer(place);
        for (int i = 0; i < times; i++)
        {
            Input.Current.PressPointer();
            Wait(0.05);
            Input.Current.ReleasePointer();
            Wait(0.08);
        }
    }

    public void DoubleClick(string path) => Click(InputScript.PlaceOf(InputScript.Find(path)!)!.Value, 2);

    protected override void End()
    {
        Host.Dispose();
        Directory.Delete(folder, recursive: true);
    }
}
