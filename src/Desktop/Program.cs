/*
 * Starts the game, or prints an answer and ends when the options only ask for something. Expected
 * failures from parsing to play end in one handler, which writes the reason and picks the exit
 * code; other exceptions pass through.
 */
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
            // This comes before the check of the libraries and the opening of the host, so that
            // help can be had where the game itself can't start.
            if (Answer(options) is { } answer)
            {
                Console.WriteLine(answer);
                return 0;
            }

            if (StartComplaint.AboutLibraries() is { } complaint)
            {
                throw new StartException(complaint);
            }

            // On a failure the host is disposed before the body of the handler runs, so the
            // complaint appears after it has closed.
            using var host = Host.Open(GameStart.Title, options);
            GameStart.Begin(options);
            return host.Run();
        }
        catch (Exception failure)
            when (failure is StartException or FormatException or NoDisplayException or IOException or UnauthorizedAccessException)
        {
            string reason = failure is NoDisplayException noDisplay ? StartComplaint.About(noDisplay) : failure.Message;
            Console.Error.WriteLine(reason);
            if (arguments.Length == 0)
            {
                // Started by a double click, it has no console that anybody reads.
                WindowHost.ShowComplaint(reason);
            }

            // Only a StartException gives 1; a wrong option arrives as a FormatException and gives
            // 2, as do the other kinds caught here.
            return failure is StartException ? 1 : 2;
        }
    }

    /// <summary>What the program says when it is only asked something; none when it is to play.</summary>
    private static string? Answer(StartOptions options) => options["list"] switch
    {
        _ when options.AsksForHelp => $"""
            {GameStart.Title}, a card game on a paper stage. Without options it is simply played.

            {StartOptions.Help(GameStart.Options)}

            It ends with 1 when something is missing or a shot or script meets an error, and with 2 for a wrong option.
            """,
        "windows" => string.Join('\n', WindowSamples.All()),
        { } other => throw new FormatException($"--list knows \"windows\", not \"{other}\"."),
        null => null,
    };
}
