namespace Dusmere.Benchmarks;

using System;
using System.IO;
using Dusmere.Engine;
using Dusmere.Game;
using SkiaSharp;

/// <summary>Starts the game in a real window on a fresh data folder, and lets a benchmark play it.</summary>
internal static class GameWindow
{
    /// <summary>
    /// Prints whether frames are drawn: Mesa can be told to leave that out, and only then is the game's own share to be seen.
    /// </summary>
    public static void TellDrawing()
    {
        using var image = Renderer.Current.Capture();
        using var pixels = SKBitmap.FromImage(image);
        Console.WriteLine(pixels.GetPixel(0, 0).Alpha == 0 ? "Without the drawing: the game's own share" : "With the drawing");
    }

    /// <param name="benchmark">Its name on the command line.</param>
    /// <param name="options">Those of the program.</param>
    /// <param name="measure">Plays and prints.</param>
    public static int Run(string benchmark, string[] options, Action<WindowHost> measure)
    {
        if (!FreshProcess.IsSetAsTheGame)
        {
            return FreshProcess.Run([benchmark, .. options]);
        }

        var data = Directory.CreateTempSubdirectory("dusmere");
        try
        {
            using var host = new WindowHost(benchmark, StartOptions.Parse(["--data", data.FullName, .. options], GameStart.OptionNames));
            Guide.GuideManager.Instance.PassOverEverything();
            TellDrawing();
            GameStart.Begin(host.Options);
            measure(host);
            return 0;
        }
        catch (NoDisplayException)
        {
            Console.Error.WriteLine($"There is no display; try: xvfb-run -a dotnet run -c Release --project benchmarks {benchmark}");
            return 1;
        }
        finally
        {
            data.Delete(recursive: true);
        }
    }
}
