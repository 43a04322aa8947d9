namespace Dusmere.Game.Tests.App;

using System;
using System.Collections.Generic;
using System.IO;
using System.Numerics;
using Dusmere.Engine;
using Xunit;

public sealed class TextsFitTests : IDisposable
{
    private static readonly (int Width, int Height)[] Shapes = [(1024, 768), (1280, 800), (1136, 640), (1720, 720)];

    /// <summary>The way from the film to the voices; after each of these the texts are measured.</summary>
    private static readonly string[] Way =
    [
        "until UIStartGameMovie",
        "tap UIStartGameMovie\nwait 0.1\ntap UIStartGameMovie\nuntil UIMainMenu\nwait 1",
        "tap UIMainMenu/BtnSetting\nwait 0.3\ntap UISetting/BtnLanguage\nwait 0.1",
        "key Escape\ntap UIMainMenu/BtnStart\ngone UIMainMenu\nwait 1",
        "tap Altar\nuntil UIPickCharactorsNew\nwait 1",
        "tap UIPickCharactorsNew/BtnNew\nuntil UIDifficultyPickWindow\nwait 0.3",
    ];

    private readonly string folder = Directory.CreateTempSubdirectory("dusmere").FullName;
    private readonly HashSet<string> faults = [];

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData(SystemLanguage.Chinese)]
    [InlineData(SystemLanguage.ChineseTraditional)]
    public void Texts_fit_their_places_on_every_shape_of_screen(SystemLanguage language)
    {
        using var host = new HeadlessHost(StartOptions.Parse(["--data", folder], GameStart.OptionNames));
        Preferences.Current.SetInt("Language", (int)language);
        GameStart.Begin(host.Options);
        foreach (string step in Way)
        {
            host.Play(step);
            foreach ((int width, int height) in Shapes)
            {
                Screen.Current.Resize(width, height);
                host.Run(0.05);
                GameLoop.Current.Scenes.FindAll<Label>().ForEach(Check);
            }

            Screen.Current.Resize(1136, 640);
            host.Run(0.05);
        }

        Assert.Empty(faults);
    }

    private void Check(Label label)
    {
        if (!label.IsOn || label.Text.Length == 0 || label.Object.Rect is not { } place || Picking.CameraOf(label.Object) is not { } camera)
        {
            return;
        }

        Vector2 needed = label.Layout.Measure(label.Wraps ? place.Width : 0);
        if (!label.FitsFont && (needed.X > place.Width + 2 || needed.Y > place.Height + 2))
        {
            faults.Add($"{label.Object.FullPath} \"{label.Text}\" needs {needed}, has {place.Width} x {place.Height}");
        }

        foreach (Vector2 corner in (ReadOnlySpan<Vector2>)[place.Min, place.Max])
        {
            Vector3 point = camera.WorldToScreen(label.Object.ToWorld(new Vector3(corner, 0)));
            if (point.X < -1 || point.Y < -1 || point.X > Screen.Current.Width + 1 || point.Y > Screen.Current.Height + 1)
            {
                faults.Add($"{label.Object.FullPath} \"{label.Text}\" leaves a screen of {Screen.Current.Width} x {Screen.Current.Height}");
            }
        }
    }
}
