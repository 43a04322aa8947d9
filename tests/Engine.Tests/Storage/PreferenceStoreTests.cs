/*
 * Checks that FilePreferenceStore keeps its values through damage, refused writes, held files and
 * files put in from outside. Most tests write a state with one store, change the files on disk,
 * often through Harm, and open a new store to see which state it takes. A save leaves the state
 * before it in a ".previous" file, so saving 1 and then 2 gives two states to tell apart. The
 * values read, the problem reported and the files left behind are then compared.
 */
namespace Dusmere.Engine.Tests;

using System;
using System.IO;
using System.Linq;
using System.Numerics;
using System.Threading;
using System.Threading.Tasks;
using Xunit;

public sealed class PreferenceStoreTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("preferences").FullName;

    /// <summary>
    /// The "data" folder doesn't exist at first; the store has to create it.
    /// </summary>
    private string FilePath => Path.Combine(folder, "data", "preferences");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void One_key_holds_one_kind_of_value()
    {
        // Nobody calls Save here: leaving the block disposes the store, and that writes the
        // changes.
        using (var store = new FilePreferenceStore(FilePath))
        {
            store.SetString("a", "text");
            store.SetInt("a", -7);
            store.SetInt("b", 1);
            store.SetString("b", "纸\0\n");
            store.SetInt("gone", 1);
            store.Delete("gone");
        }

        using var read = new FilePreferenceStore(FilePath);
        // The kind set last wins and the other is gone, so asking for it gives the default passed
        // in: "-1" for the text of "a", 5 for the number of "b".
        Assert.Equal((-7, "-1"), (read.GetInt("a"), read.GetString("a", "-1")));
        Assert.Equal((5, "纸\0\n"), (read.GetInt("b", 5), read.GetString("b")));
        Assert.False(read.Has("gone"));
        Assert.Equal(StoreProblem.None, read.TakeProblem());
    }

    [Fact]
    public void Changes_reach_the_disk_soon_without_being_asked_to()
    {
        using var store = new FilePreferenceStore(FilePath);
        store.SetInt("a", 1);
        // Save is not called; repeated Tick calls alone must write the file within 20 seconds.
        Assert.True(SpinWait.SpinUntil(
            () =>
            {
                store.Tick();
                return File.Exists(FilePath);
            },
            TimeSpan.FromSeconds(20)));
        Assert.Equal(1, new FilePreferenceStore(FilePath).GetInt("a"));
    }

    /// <summary>
    /// Before the harm the file holds 2 and ".previous" holds 1. An expected 1 thus means that the
    /// store fell back, and 0 that it found neither. A missing file is no damage: the one before is
    /// used without a report, and nothing is set aside.
    /// </summary>
    [Theory]
    [InlineData("damaged", "", 1, StoreProblem.PreviousStateUsed, 1)]
    [InlineData("marked as later", "", 1, StoreProblem.PreviousStateUsed, 1)]
    [InlineData("cut", "", 1, StoreProblem.PreviousStateUsed, 1)]
    [InlineData("counted too high", "", 1, StoreProblem.PreviousStateUsed, 1)]
    [InlineData("counted too low", "", 1, StoreProblem.PreviousStateUsed, 1)]
    [InlineData("unreadable", "", 1, StoreProblem.PreviousStateUsed, 1)]
    [InlineData("emptied", "damaged", 0, StoreProblem.StartedEmpty, 2)]
    [InlineData("damaged", "missing", 0, StoreProblem.StartedEmpty, 1)]
    [InlineData("missing", "", 1, StoreProblem.None, 0)]
    public void A_damaged_file_is_set_aside_and_the_one_before_is_used(
        string file, string previous, int expected, StoreProblem problem, int aside)
    {
        Assert.SkipWhen(file == "unreadable" && !OperatingSystem.IsLinux(), "Only Linux has a file that answers like a bad sector.");
        using (var store = new FilePreferenceStore(FilePath))
        {
            store.SetInt("a", 1);
            store.Save();
            store.SetInt("a", 2);
        }

        // A word that Harm doesn't list leaves the file as it is.
        Harm(FilePath, file);
        Harm(FilePath + ".previous", previous);

        using (var store = new FilePreferenceStore(FilePath))
        {
            Assert.Equal(expected, store.GetInt("a"));
            Assert.Equal(problem, store.TakeProblem());
            // TakeProblem hands a problem out once; the second call finds none.
            Assert.Equal(StoreProblem.None, store.TakeProblem());
            store.SetInt("a", 3);
            Assert.True(store.Save());
        }

        Assert.Equal(3, new FilePreferenceStore(FilePath).GetInt("a"));
        Assert.Equal(
            aside,
            Directory.GetFiles(Path.GetDirectoryName(FilePath)!).Count(name => name.Contains("damaged", StringComparison.Ordinal)));
    }

    [Fact]
    public void A_damaged_file_that_cant_be_renamed_doesnt_hide_the_one_before()
    {
        // With what setting it aside would add, the name is too long for any system.
        string file = Path.Combine(folder, new string('a', 230));
        using (var store = new FilePreferenceStore(file))
        {
            store.SetInt("a", 1);
            store.Save();
            store.SetInt("a", 2);
        }

        Harm(file, "damaged");
        Assert.Equal(1, new FilePreferenceStore(file).GetInt("a"));

        // With no state before it and no way to set the damaged file aside, the store reports an
        // obstacle.
        File.Delete(file + ".previous");
        Assert.Equal(StoreObstacle.Busy, new FilePreferenceStore(file).Obstacle);
    }

    /// <summary>When the power fails, a file may have outlived its renaming.</summary>
    [Theory]
    [InlineData("", "", 0, 3)]
    [InlineData("", "", -1, 2)]
    [InlineData("cut", "", 0, 2)]
    [InlineData("", "damaged", 0, 3)]
    [InlineData("", "missing", 0, 3)]
    public void A_whole_file_that_was_not_put_in_its_place_is_used_when_it_is_the_latest(
        string unfinished, string file, int hours, int expected)
    {
        // Makes a whole ".new" file with the value 3 by using that path as a store's own.
        using (var store = new FilePreferenceStore(FilePath + ".new"))
        {
            store.SetInt("a", 3);
        }

        // Built under another name and then moved, because a store opened at FilePath would
        // already take up the ".new" file. Afterwards FilePath holds 2 and its ".previous" 1.
        using (var store = new FilePreferenceStore(Path.Combine(folder, "other")))
        {
            store.SetInt("a", 1);
            store.Save();
            store.SetInt("a", 2);
        }

        File.Move(Path.Combine(folder, "other"), FilePath);
        File.Move(Path.Combine(folder, "other.previous"), FilePath + ".previous");
        // At equal times the ".new" file wins and gives 3; one hour older, it loses to the 2 in
        // FilePath.
        File.SetLastWriteTimeUtc(FilePath + ".new", File.GetLastWriteTimeUtc(FilePath).AddHours(hours));
        // Harm rewrites a file and so gives it a new time. The harmed cases therefore turn on
        // which file is whole: a cut ".new" is passed over although it is the later one.
        Harm(FilePath + ".new", unfinished);
        Harm(FilePath, file);

        using (var store = new FilePreferenceStore(FilePath))
        {
            Assert.Equal(expected, store.GetInt("a"));
            store.SetInt("a", 4);
        }

        // The next save has not written over the only copy of it.
        Assert.Equal(expected, new FilePreferenceStore(FilePath + ".previous").GetInt("a"));
    }

    /// <summary>A folder stands in the place of a file, which every system refuses to replace.</summary>
    [Theory]
    [InlineData(".new", StoreProblem.WriteForbidden)]
    [InlineData(".previous", StoreProblem.FileHeld)]
    public void A_refused_save_says_why_and_loses_nothing(string place, StoreProblem cause)
    {
        using var store = new FilePreferenceStore(FilePath);
        store.SetInt("a", 1);
        Assert.True(store.Save());
        Directory.CreateDirectory(FilePath + place);
        foreach (int value in new[] { 2, 3 })
        {
            store.SetInt("a", value);
            Assert.False(store.Save());
            Assert.Equal(cause, store.Refusal);
            // Refusal stays as long as saves fail, but the problem is handed out for the first
            // failure only, so the round with 3 finds none.
            Assert.Equal(value == 2 ? cause : StoreProblem.None, store.TakeProblem());
        }

        // What a scanner holds is free again a moment later, and nobody hears of it.
        InAMoment(() => Directory.Delete(FilePath + place));
        // With ".previous" blocked, this one call outlasts the 100 ms and succeeds. With ".new"
        // blocked it fails at once, and the loop below tries again until the folder is gone.
        Assert.Equal(place != ".new", store.Save());
        Assert.True(SpinWait.SpinUntil(store.Save, TimeSpan.FromSeconds(20)));
        // The 3 from the refused saves was kept in memory and is now on disk.
        Assert.Equal((StoreProblem.None, 3), (store.Refusal, new FilePreferenceStore(FilePath).GetInt("a")));
    }

    [Theory]
    [InlineData("", StoreObstacle.None, 1)]
    [InlineData(".lock", StoreObstacle.None, 1)]
    [InlineData("for ever", StoreObstacle.Busy, 0)]
    public void A_file_that_is_held_for_a_moment_is_waited_for(string held, StoreObstacle obstacle, int expected)
    {
        using (var store = new FilePreferenceStore(FilePath))
        {
            store.SetInt("a", 1);
        }

        // FileShare.None keeps others from opening the file until the scanner is disposed: after
        // about 100 ms, or in the "for ever" case only at the end of the test. There the store
        // reads 0, its default, and reports Busy.
        using var scanner = new FileStream(
            FilePath + (held == ".lock" ? held : ""), FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);
        if (obstacle == StoreObstacle.None)
        {
            InAMoment(scanner.Dispose);
        }

        using var read = new FilePreferenceStore(FilePath, isAlone: true);

        Assert.Equal((obstacle, expected), (read.Obstacle, read.GetInt("a")));
    }

    [Fact]
    public void A_file_that_is_copied_in_while_the_store_is_open_is_kept()
    {
        string other = Path.Combine(folder, "other");
        using (var store = new FilePreferenceStore(other))
        {
            store.SetInt("a", 7);
        }

        using (var store = new FilePreferenceStore(FilePath))
        {
            store.SetInt("a", 1);
            store.Save();
            // Replaces the 1 that the store wrote with a foreign 7, behind the back of the open
            // store.
            File.Copy(other, FilePath, overwrite: true);
            for (int value = 2; value < 5; value++)
            {
                store.SetInt("a", value);
                Assert.True(store.Save());
                // The save of 2 meets the foreign file, moves it aside and reports it. The saves
                // of 3 and 4 meet the store's own file again and report nothing.
                Assert.Equal(value == 2 ? StoreProblem.StrangerSetAside : StoreProblem.None, store.TakeProblem());
            }
        }

        string aside = Assert.Single(Directory.GetFiles(Path.GetDirectoryName(FilePath)!, "*copied-in*"));
        Assert.Equal((4, 7), (new FilePreferenceStore(FilePath).GetInt("a"), new FilePreferenceStore(aside).GetInt("a")));
    }

    /// <summary>On a thread of its own: on a busy computer those of the pool come too late.</summary>
    private static void InAMoment(Action step) => Task.Factory.StartNew(
        () =>
        {
            Thread.Sleep(100);
            step();
        },
        CancellationToken.None,
        TaskCreationOptions.LongRunning,
        TaskScheduler.Default);

    /// <summary>
    /// Changes a stored file in the way the word names, so that the store meets each kind of damage
    /// by itself.
    /// </summary>
    private static void Harm(string file, string how)
    {
        switch (how)
        {
            case "missing":
                File.Delete(file);
                break;
            case "emptied":
                File.WriteAllBytes(file, []);
                break;
            case "unreadable":
                File.Delete(file);
                // On Linux this link can be opened, but reading from its start fails, as nothing
                // is mapped at address 0.
                File.CreateSymbolicLink(file, "/proc/self/mem");
                break;
            case "cut":
                File.WriteAllBytes(file, File.ReadAllBytes(file)[..^1]);
                break;
            case "counted too high" or "counted too low":
                byte[] counted = File.ReadAllBytes(file);
                counted[12] = (byte)(how.EndsWith("high", StringComparison.Ordinal) ? 2 : 0);
                // Renews the checksum in bytes 8 to 11, a CRC-32C over everything from byte 12.
                // The file then passes that test and must be refused because byte 12 doesn't fit
                // its one key.
                BitConverter.TryWriteBytes(counted.AsSpan(8), counted.Skip(12).Aggregate(uint.MaxValue, BitOperations.Crc32C));
                File.WriteAllBytes(file, counted);
                break;
            case "marked as later":
                byte[] marked = File.ReadAllBytes(file);
                // Byte 6 lies ahead of the range that the checksum covers, so the checksum still
                // fits and the store has to look at this byte itself.
                marked[6] ^= 1;
                File.WriteAllBytes(file, marked);
                break;
            case "damaged":
                byte[] bytes = File.ReadAllBytes(file);
                // One flipped bit near the end leaves the length as it was, but no longer fits the
                // checksum.
                bytes[^2] ^= 1;
                File.WriteAllBytes(file, bytes);
                break;
        }
    }
}
