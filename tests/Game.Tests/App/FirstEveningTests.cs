namespace Dusmere.Game.Tests.App;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Xunit;

public sealed class FirstEveningTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("dusmere").FullName;
    private readonly List<string> faults = [];

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void A_new_player_finds_the_way_to_a_hero_and_back()
    {
        using HeadlessHost host = Start();
        // Its pictures are for people; one at the end shows that drawing works.
        string[] script = File.ReadAllLines(Path.Combine(AppContext.BaseDirectory, "Scripts", "first-evening.txt"));
        host.Play(string.Join('\n', script.Select(static line => line.StartsWith("shot", StringComparison.Ordinal) ? "" : line)));
        host.Picture().Dispose();
        Assert.Empty(faults);
        Assert.Equal((int)Job_Type.Warrior, AccountDataManager.Instance.AccountData.currentJob);
        Assert.Equal(0, PopupWindowManager.Instance.Count);
        Assert.False(host.IsEnding);

        host.Play("key Escape");
        Assert.True(host.IsEnding);
    }

    private HeadlessHost Start(params string[] options)
    {
        var host = new HeadlessHost(StartOptions.Parse(["--data", folder, .. options], GameStart.OptionNames));
        EngineConsole.Current.MessageLogged += (text, _, kind) =>
        {
            if (kind is LogKind.Exception or LogKind.Error or LogKind.Warning && !text.StartsWith("Init chapter", StringComparison.Ordinal))
            {
                faults.Add(text);
            }
        };
        GameStart.Begin(host.Options);
        return host;
    }
}
