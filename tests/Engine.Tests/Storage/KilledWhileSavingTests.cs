/*
 * Checks that a preference file stays whole when its writer dies in the middle of a save.
 * SaveUntilKilled starts a child with an environment variable that names the file; the module
 * initializer sees it there and saves in an endless loop, so the child never gets to any tests.
 * The child prints each number after its save, and the parent compares the last one with what the
 * file holds.
 */
namespace Dusmere.Engine.Tests;

using System;
using System.Diagnostics;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Runtime.CompilerServices;
using System.Threading;
using System.Threading.Tasks;
using Xunit;

/// <summary>
/// Starts this program again as a child that saves without pause, and kills it.
/// For a long run: <c>PREFERENCE_KILLS=500 dotnet run --project tests/Engine.Tests -- --filter-class "*KilledWhileSavingTests"</c>.
/// </summary>
public sealed class KilledWhileSavingTests
{
    private const string ChildVariable = "PREFERENCE_CHILD_FILE";

    [Fact]
    public async Task The_state_before_or_after_the_save_is_read_back()
    {
        int kills = int.Parse(Environment.GetEnvironmentVariable("PREFERENCE_KILLS") ?? "12", CultureInfo.InvariantCulture);
        string folder = Directory.CreateTempSubdirectory("killed").FullName;
        try
        {
            await Parallel.ForAsync(0, kills, new ParallelOptions { MaxDegreeOfParallelism = 6 }, async (i, cancel) =>
            {
                string file = Path.Combine(folder, i.ToString(CultureInfo.InvariantCulture));
                // The delay runs from 0 to 59 ms, so the kills hit different moments of a save: i
                // = 8 gives 56, i = 9 gives 63 % 60 = 3.
                int saved = await SaveUntilKilled(file, TimeSpan.FromMilliseconds(i * 7 % 60), cancel);
                using var store = new FilePreferenceStore(file);
                int found = store.GetInt("first");
                Assert.Equal(StoreProblem.None, store.TakeProblem());
                // The child may die after a save but before its number is out, so the file may be
                // one ahead.
                Assert.InRange(found, saved, saved + 1);
                // "first", "text" and "last" must all come from one save; a mixture of two would
                // differ here.
                Assert.Equal(Text(found), store.GetString("text"));
                Assert.Equal(found, store.GetInt("last"));
            });
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>
    /// Runs before other code of this assembly, and returns at once in a process without the
    /// variable.
    /// </summary>
    [ModuleInitializer]
    internal static void SaveWithoutPauseWhenChild()
    {
        if (Environment.GetEnvironmentVariable(ChildVariable) is not { } file)
        {
            return;
        }

        var store = new FilePreferenceStore(file);
        for (int i = 1; ; i++)
        {
            store.SetInt("first", i);
            store.SetString("text", Text(i));
            store.SetInt("last", i);
            store.Save();
            Console.Out.WriteLine(i.ToString(CultureInfo.InvariantCulture));
        }
    }

    /// <summary>The number of the last save that the child had finished for sure.</summary>
    private static async Task<int> SaveUntilKilled(string file, TimeSpan time, CancellationToken cancel)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!) { RedirectStandardOutput = true };
        // Under the dotnet host the process path names the host, which needs the assembly as its
        // first argument.
        if (Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet")
        {
            start.ArgumentList.Add(typeof(KilledWhileSavingTests).Assembly.Location);
        }

        start.Environment[ChildVariable] = file;
        using var child = Process.Start(start)!;
        // Waits for the first finished save, so the delay doesn't count the child's start and a
        // file is there to read.
        string first = (await child.StandardOutput.ReadLineAsync(cancel))!;
        await Task.Delay(time, cancel);
        child.Kill();
        string rest = await child.StandardOutput.ReadToEndAsync(cancel);
        await child.WaitForExitAsync(cancel);

        // A last line without its end may have lost digits.
        string[] lines = (first + "\n" + rest).Split('\n')[..^1];
        return int.Parse(lines.Last(), CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// Neighbouring numbers differ in letter and in length: 1 gives 200,001 times B, 2 gives
    /// 200,002 times C.
    /// </summary>
    private static string Text(int number) => new((char)('A' + (number % 26)), 200_000 + number);
}
