/*
 * Passes the console to CommandLine.Run and returns its exit code.
 */
namespace Dusmere.Simulator;

using System;

internal static class Program
{
    private static int Main(string[] args) => CommandLine.Run(args, Console.Out, Console.Error);
}
