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
    private int changes;
    private volatile int written;
    private long waitingSince;
    private bool isTicked;
    private bool isSaveAsked;
    private bool isLocked;
    private bool isFailing;
    private int problem;

    public FilePreferenceStore(string path)
    {
        this.path = path;
        previousPath = path + ".previous";
        newPath = path + ".new";
        Load();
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

    public void Dispose()
    {
        // Nothing may touch the folder after the end.
        background.Wait();
        Save();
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

            if (isLocked)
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

    private void Load()
    {
        bool damaged = File.Exists(path) && !TryRead(path);
        if (damaged || !File.Exists(path))
        {
            bool hasPrevious = File.Exists(previousPath);
            bool previousRead = hasPrevious && TryRead(previousPath);
            if (damaged || (hasPrevious && !previousRead))
            {
                problem = (int)(previousRead ? StoreProblem.PreviousStateUsed : StoreProblem.StartedEmpty);
            }
        }
    }

    /// <summary>Reads one file; one that is not whole, or not readable, is renamed, so that no later save overwrites it.</summary>
    private bool TryRead(string file)
    {
        try
        {
            if (PreferenceFile.Read(File.ReadAllBytes(file), Values))
            {
                return true;
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
        }

        try
        {
            string stamp = DateTime.UtcNow.ToString("yyyyMMdd-HHmmss-fffffff", CultureInfo.InvariantCulture);
            File.Move(file, $"{path}.damaged-{stamp}");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // It cannot be put in safety: rather write nothing in this run than destroy it.
            isLocked = true;
        }

        return false;
    }
}
