namespace Dusmere.ContentBuilder;

using System;
using System.Diagnostics;
using System.Linq;

/// <summary>Turns the authored content into the files that the game reads. Usage: CONTENT-FOLDER OUTPUT-FOLDER [--strict], --sheet SET FILE.png, or --levels SOUND.</summary>
internal static class Program
{
    private static int Main(string[] args)
    {
        if (args is ["--sheet", var pictures, var file])
        {
            Art.SpriteBuilder.Sheet("content", pictures, file, Console.Error.WriteLine);
            return 0;
        }

        if (args is ["--levels", var sound])
        {
            SoundsStep.PrintLevels(new BuildContext("content", ".", new Report(strict: false)), sound);
            return 0;
        }

        if (args.Length < 2)
        {
            Console.Error.WriteLine("usage: Dusmere.ContentBuilder CONTENT-FOLDER OUTPUT-FOLDER [--strict]");
            return 2;
        }

        var report = new Report(strict: args.Contains("--strict"));
        var context = new BuildContext(args[0], args[1], report);
        foreach (var step in BuildStep.FindAll())
        {
            var watch = Stopwatch.StartNew();
            if (step.RunIfChanged(context))
            {
                Console.WriteLine($"content: {step.Name} in {watch.ElapsedMilliseconds} ms");
            }
        }

        report.Print(Console.Out);
        return report.HasErrors ? 1 : 0;
    }
}
