/*
 * Picks a command by the shape of the arguments and answers with an exit code: 0 for success, 1
 * for reported errors, 2 for arguments that fit no form. A build starts one task per BuildStep,
 * lets each wait for the steps it names in After, and gathers their reports at the end. The
 * drawing commands use a single context without any steps.
 */
namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Threading.Tasks;

/// <summary>Turns the authored content into the files that the game reads.</summary>
internal static class Program
{
    private const string Usage = """
        CONTENT-FOLDER OUTPUT-FOLDER   check and build what has changed
          ... --copy-to FOLDER         and bring it to a program's folder "Content"
          ... --excerpt                of a few files, which are no whole game
        --sheet SET FILE.png           draw the pictures of a set on one sheet
        --icon SET/NAME FILE.ico       make a picture the icon of a program; FILE.icns for macOS
        --levels SOUND                 tell how long and loud sounds are
        """;

    private static int Main(string[] args)
    {
        // Recognised only as the last argument and cut off here, so the patterns below need no
        // variant with it.
        bool isExcerpt = args is [.., "--excerpt"];
        switch (isExcerpt ? args[..^1] : args)
        {
            case ["--sheet", var pictures, var file]:
                return Draw(art => art.Sheet(pictures, file)) ? 0 : 1;
            case ["--icon", var picture, var file]:
                return Draw(art => art.Icon(picture, file)) ? 0 : 1;
            case ["--levels", var sound]:
                LevelsReport.Print(new BuildContext("content", "."), sound);
                return 0;
            // A content folder that does not exist falls through to the usage text and code 2.
            case [var content, var output] when Directory.Exists(content):
                return Build(content, output, isExcerpt) ? 0 : 1;
            case [var content, var output, "--copy-to", var copy] when Directory.Exists(content):
                // A build with errors leaves the copy untouched.
                if (!Build(content, output, isExcerpt))
                {
                    return 1;
                }

                Mirror.Update(output, copy);
                return 0;
            default:
                Console.Error.WriteLine(Usage);
                return 2;
        }
    }

    private static bool Draw(Action<Art.SpriteBuilder> draw)
    {
        // The folder is relative to the working directory, unlike in a build, where it is an
        // argument.
        var context = new BuildContext("content", ".");
        draw(new Art.SpriteBuilder(context));
        Report.Print([context.Report], Console.Error);
        return !context.Report.HasErrors;
    }

    private static bool Build(string content, string output, bool isExcerpt)
    {
        var running = new Dictionary<Type, Task<Report>>();
        // Sorting by depth puts a step behind those in its After, so running[type] below already
        // has their tasks.
        foreach (var step in Classes.OneOfEach<BuildStep>().OrderBy(Depth))
        {
            Task[] earlier = [.. step.After.Select(type => running[type])];
            running[step.GetType()] = Task.Factory.StartNew(
                () =>
                {
                    // Waits for the earlier tasks to end, not for a clean report: mistakes in a
                    // report do not fail a task, but an exception does and is thrown on from here.
                    // LongRunning hints at a thread outside the pool, as many tasks may just be
                    // waiting.
                    Task.WaitAll(earlier);
                    // A context of its own gives each step its own report, so parallel steps do
                    // not write into a common one.
                    return Run(step, new BuildContext(content, output) { IsExcerpt = isExcerpt, WritesAtTheEnd = step.WritesAtTheEnd });
                },
                TaskCreationOptions.LongRunning);
        }

        var reports = Task.WhenAll(running.Values).GetAwaiter().GetResult();
        Report.Print(reports, Console.Out);
        new SharedStore().Tidy();
        return !reports.Any(report => report.HasErrors);
    }

    /// <summary>
    /// The longest chain of predecessors: 0 without any, 2 for a step after one that has a single
    /// predecessor of depth 0. Steps need a parameterless constructor, and a circle in After would
    /// recurse without end.
    /// </summary>
    private static int Depth(BuildStep step) =>
        step.After.Select(type => 1 + Depth((BuildStep)Activator.CreateInstance(type)!)).DefaultIfEmpty().Max();

    private static Report Run(BuildStep step, BuildContext context)
    {
        var watch = Stopwatch.StartNew();
        if (step.RunIfChanged(context))
        {
            Console.WriteLine($"content: {step.Name} in {watch.ElapsedMilliseconds} ms");
        }

        return context.Report;
    }
}
