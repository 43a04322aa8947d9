namespace Dusmere.Game.Tests;

using System;
using System.Collections.Generic;
using System.IO;
using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>A whole game on a data folder that outlives it, with the settings that a player has written there.</summary>
internal sealed class ServicesGame : WatchedGame
{
    public ServicesGame(string folder, string settings = "{}", string scene = "EmptyScene", Action? prepare = null)
    {
        Directory.CreateDirectory(folder);
        File.WriteAllText(Path.Combine(folder, "services.json"), settings);
        Host = new HeadlessHost(StartOptions.Parse(["--data", folder, "--scene", scene], GameStart.OptionNames));
        EngineConsole.Current.OutputEnabled = false;
        Watch(warnings: true);
        EventCenter.instance.AddListener<UIEventShowTip>(tip => Tips.Add(tip.Key));
        Guide.GuideManager.Instance.PassOverEverything();
        prepare?.Invoke();
        GameStart.Begin(Host.Options);
        Host.Run(1.1);
    }

    public static AccountData Account => AccountDataManager.Instance.AccountData;

    public HeadlessHost Host { get; }

    /// <summary>The keys of what the player has been told.</summary>
    public List<string> Tips { get; } = [];

    public void Play(string commands) => Host.Play(commands);

    protected override void End() => Host.Dispose();
}
