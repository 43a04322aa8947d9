namespace Dusmere.Desktop;

using System;
using System.IO;
using Dusmere.Engine;
using Dusmere.Game;

internal static class Program
{
    private static int Main(string[] arguments)
    {
        try
        {
            var options = StartOptions.Parse(arguments, GameStart.OptionNames);
            using Host host = Host.Open(GameStart.Title, options);
            GameStart.Begin(options);
            return host.Run();
        }
        catch (Exception failure) when (failure is FormatException or NoDisplayException or IOException)
        {
            Console.Error.WriteLine(failure.Message);
            return 2;
        }
    }
}
