namespace Dusmere.Game.Tests.App;

using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Numerics;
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
        Assert.Contains(Audio.Current.Playing, static sound => sound.Name.StartsWith("BGM/BgmOfMainMenu", StringComparison.Ordinal) && !sound.Bus.IsPaused);

        host.Play("key Escape");
        Assert.True(host.IsEnding);
    }

    /// <summary>Someone who taps wherever something can be tapped, without waiting for anything, and changes the language on the way.</summary>
    [Fact]
    public void Hasty_taps_do_no_harm()
    {
        using HeadlessHost host = Start();
        host.Play("until UIStartGameMovie 60");
        var random = new Random(7);
        for (int i = 0; i < 900; i++)
        {
            List<SceneObject> targets = GameLoop.Current.Scenes.FindAll<Control>().ConvertAll(static control => control.Object);
            targets.AddRange(GameLoop.Current.Scenes.FindAll<CampsiteBuild>().ConvertAll(static build => build.Object));
            Vector2 place = targets.Count > 0 && InputScript.PlaceOf(targets[random.Next(targets.Count)]) is { } found
                ? found
                : new Vector2(random.Next(Screen.Current.Width), random.Next(Screen.Current.Height));
            Input.Current.MovePointer(place);
            for (int tap = random.Next(1, 3); tap > 0; tap--)
            {
                Input.Current.PressPointer();
                host.Run(0.02);
                Input.Current.ReleasePointer();
                host.Run(0.02);
            }

            host.Run(random.Next(10) == 0 ? 1 : 0.05);
        }

        Assert.Empty(faults);
        host.Run(8);
        PopupWindowManager.Instance.HidePopupWindow(true);
        host.Play("wait 3\ntap Altar\nuntil UIPickCharactorsNew");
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
