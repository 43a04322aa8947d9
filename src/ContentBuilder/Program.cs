namespace Dusmere.ContentBuilder;

using System;

internal static class Program
{
    private static int Main(string[] args)
    {
        Console.WriteLine($"content: {args[0]} -> {args[1]}");
        return 0;
    }
}
