namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Threading;
using System.Threading.Tasks;

/// <summary>
/// Preferences in one file, replaced as a whole: a new file is written beside it, flushed and renamed. The file of the
/// save before stays as a second copy. Whenever the program is stopped, the state before or after the save is read back.
/// </summary>
public sealed class FilePreferenceStore : MemoryPreferenceStore, IDisposable
{
    private static readonly TimeSpan WriteDelay = TimeSpan.FromSeconds(1);

    private readonly string path;
    private readonly string previousPath;
    private readonly string newPath;
    private readonly Lock writing = new();
    private Task background = Task.CompletedTask;
    private FileStream? claim;
    private int changes;
    private volatile int written;
    private long waitingSince;
    private bool isTicked;
    private bool isSaveAsked;
    private bool isFailing;
    private int problem;

    /// <param name="isAlone">Keeps every other store that asks the same away from the file, until this one is disposed.</param>
    public FilePreferenceStore(string path, bool isAlone = false)
    {
        this.path = path;
        previousPath = path + ".previous";
        newPath = path + ".new";
        if (isAlone)
        {
            Claim();
        }

        if (Obstacle == StoreObstacle.None)
        {
            Load();
        }
    }

    public override void SaveSoon()
    {
        if (isTicked)
        {
            isSaveAsked = true;
        }
        else
        {
            // No frames are running: nothing else would write it.
            Save();
        }
    }

    public override void Tick()
    {
        isTicked = true;
        if (changes != written && background.IsCompleted
            && (isSaveAsked || TimeProvider.System.GetElapsedTime(waitingSince) >= WriteDelay))
        {
            StartWrite();
        }
    }

    public override bool Save() => Write(Values, changes);

    // On its own, so that a frame without a change makes nothing.
    private void StartWrite()
    {
        isSaveAsked = false;

        // The copy is taken here, between two steps of the game: a write never holds half of a change.
        KeyValuePair<string, object>[] state = [.. Values];
        int number = changes;
        waitingSince = TimeProvider.System.GetTimestamp();
        background = Task.Run(() => Write(state, number));
    }

    public override StoreProblem TakeProblem() => (StoreProblem)Interlocked.Exchange(ref problem, (int)StoreProblem.None);

    /// <summary>Returns when the write that is under way has ended.</summary>
    public void WaitForWrite() => background.Wait();

    public void Dispose()
    {
        // Nothing may touch the folder after the end.
        WaitForWrite();
        Save();
        claim?.Dispose();
    }

    protected override void OnChanged()
    {
        if (changes++ == written)
        {
            waitingSince = TimeProvider.System.GetTimestamp();
        }
    }

    private bool Write(IReadOnlyCollection<KeyValuePair<string, object>> state, int number)
    {
        lock (writing)
        {
            if (number <= written)
            {
                return true;
            }

            if (Obstacle != StoreObstacle.None)
            {
                return Fail();
            }

            try
            {
                Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
                using (var file = new FileStream(newPath, FileMode.Create, FileAccess.Write, FileShare.None, 0))
                {
                    file.Write(PreferenceFile.Write(state));
                    file.Flush(flushToDisk: true);
                }

                // Between the two renames only the previous file exists: loading then takes that one.
                if (File.Exists(path))
                {
                    File.Move(path, previousPath, overwrite: true);
                }

                File.Move(newPath, path, overwrite: true);
                written = number;
                isFailing = false;
                return true;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                return Fail();
            }
        }
    }

    /// <summary>A full disk is told once, not at every new try; damage that is still to be told goes first.</summary>
    private bool Fail()
    {
        isFailing = isFailing
            || Interlocked.CompareExchange(ref problem, (int)StoreProblem.NotWritten, (int)StoreProblem.None) == (int)StoreProblem.None;
        return false;
    }

    /// <summary>The system lets go of the claim when the program ends, however it ends.</summary>
    private void Claim()
    {
        string file = path + ".lock";
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
            claim = new FileStream(file, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Where not even this file can be made, the first save will tell.
            Obstacle = error is IOException && File.Exists(file) ? StoreObstacle.SecondProgram : StoreObstacle.None;
        }
    }

    private void Load()
    {
        try
        {
            if (Read(path) is var state and not FileState.Whole)
            {
                problem = (int)((state, Read(previousPath)) switch
                {
                    (FileState.Missing, not FileState.Damaged) => StoreProblem.None,
                    (_, FileState.Whole) => StoreProblem.PreviousStateUsed,
                    _ => StoreProblem.StartedEmpty,
                });
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Obstacle = error is IOException ? StoreObstacle.Busy : StoreObstacle.NoAccess;
        }
    }

    /// <summary>A file that is not whole is renamed, so that no later save overwrites it.</summary>
    private FileState Read(string file)
    {
        try
        {
            if (PreferenceFile.Read(File.ReadAllBytes(file), Values))
            {
                return FileState.Whole;
            }
        }
        catch (IOException error) when (error is FileNotFoundException or DirectoryNotFoundException)
        {
            return FileState.Missing;
        }

        string stamp = DateTime.UtcNow.ToString("yyyyMMdd-HHmmss-fffffff", CultureInfo.InvariantCulture);
        File.Move(file, $"{path}.damaged-{stamp}");
        return FileState.Damaged;
    }

    private enum FileState
    {
        Missing,
        Whole,
        Damaged,
    }
}
