namespace Dusmere.Benchmarks;

using System;
using System.IO;
using Dusmere.Engine;
using Dusmere.Game;

/// <summary>Starts the game in a real window on a fresh data folder, and lets a benchmark play it.</summary>
internal static class GameWindow
{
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
