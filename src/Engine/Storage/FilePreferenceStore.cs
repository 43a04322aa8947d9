namespace Dusmere.Engine;

using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Threading;
using System.Threading.Tasks;

/// <summary>
/// Preferences in one file, replaced as a whole: a new file is written beside it, flushed and renamed. The file of the
/// save before stays as a second copy. Whenever the program is stopped, the state before or after the save is read back.
/// </summary>
public sealed partial class FilePreferenceStore : MemoryPreferenceStore, IDisposable
{
    private static readonly TimeSpan WriteDelay = TimeSpan.FromSeconds(1);

    private readonly string path;
    private readonly string previousPath;
    private readonly string newPath;
    private readonly Lock writing = new();
    private readonly ConcurrentQueue<StoreProblem> problems = [];
    private Task background = Task.CompletedTask;
    private FileStream? claim;
    private int changes;
    private volatile int written;
    private long waitingSince;
    private bool isTicked;
    private bool isSaveAsked;
    private volatile StoreProblem refusal;

    /// <summary>How the file begins that this store has read or written last; none when there was no whole one.</summary>
    private byte[]? ownHead;

    /// <summary>The file was found damaged, and could not be renamed yet.</summary>
    private bool isDamageLeft;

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

    public override StoreProblem Refusal => refusal;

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

    public override StoreProblem TakeProblem() => problems.TryDequeue(out var problem) ? problem : StoreProblem.None;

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
                return Fail(StoreProblem.NotWritten);
            }

            byte[] file = PreferenceFile.Write(state);
            bool isOnDisk = false;
            try
            {
                Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
                using (var stream = new FileStream(newPath, FileMode.Create, FileAccess.Write, FileShare.None, 0))
                {
                    stream.Write(file);
                    stream.Flush(flushToDisk: true);
                }

                isOnDisk = true;
                PutInPlace(file[..PreferenceFile.HeadLength]);
                written = number;
                refusal = StoreProblem.None;
                return true;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                return Fail(CauseOf(error, isOnDisk));
            }
        }
    }

    /// <summary>The new file is whole and flushed. Wherever this is cut short, loading finds it.</summary>
    private void PutInPlace(byte[] head)
    {
        MakeRoom();
        Patience.Run(() => File.Move(newPath, path, overwrite: true));
        ownHead = head;
    }

    /// <summary>
    /// The file of the last save becomes the previous one. A file that somebody has copied in meanwhile would be gone with
    /// the next save, so it gets a name that stays; and so does one that can't be read any more.
    /// </summary>
    private void MakeRoom()
    {
        if (!File.Exists(path))
        {
            return;
        }

        bool? isOwn = IsOwn();
        string place = isOwn switch
        {
            true => previousPath,
            false => NameAside("copied-in"),
            null => NameAside("damaged"),
        };
        Patience.Run(() => File.Move(path, place, overwrite: isOwn == true));
        isDamageLeft = false;
        if (isOwn == false)
        {
            problems.Enqueue(StoreProblem.StrangerSetAside);
        }
    }

    /// <summary>Whether the file is the one that this store knows; none when it is damaged.</summary>
    private bool? IsOwn()
    {
        try
        {
            return isDamageLeft ? null : ownHead is not null && Patience.Get(HeadOfFile).AsSpan().SequenceEqual(ownHead);
        }
        catch (IOException error) when (IsDamage(error))
        {
            return null;
        }
    }

    private byte[] HeadOfFile()
    {
        using var stream = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete, 0);
        byte[] head = new byte[PreferenceFile.HeadLength];
        return head[..stream.ReadAtLeast(head, head.Length, throwOnEndOfStream: false)];
    }

    private string NameAside(string why) =>
        $"{path}.{why}-{DateTime.UtcNow.ToString("yyyyMMdd-HHmmss-fffffff", CultureInfo.InvariantCulture)}";

    /// <summary>
    /// Why the disk has refused a file, by the system's number for it: that of Windows with its usual upper half,
    /// or that of Linux and macOS.
    /// </summary>
    /// <param name="error">What the system has said.</param>
    /// <param name="isOnDisk">The new file could be written, but not put in its place.</param>
    public static StoreProblem CauseOf(Exception error, bool isOnDisk = false) => error.HResult switch
    {
        unchecked((int)0x80070070) or unchecked((int)0x80070027) => StoreProblem.DiskFull,
        unchecked((int)0x80070013) => StoreProblem.WriteForbidden,
        unchecked((int)0x80070020) or unchecked((int)0x80070021) => StoreProblem.FileHeld,
        28 or 69 or 122 => StoreProblem.DiskFull,
        30 => StoreProblem.WriteForbidden,

        // Who could write a new file there, and may not rename it, has met another program.
        _ when isOnDisk => StoreProblem.FileHeld,
        _ => error is UnauthorizedAccessException ? StoreProblem.WriteForbidden : StoreProblem.NotWritten,
    };

    /// <summary>A full disk is told once, not at every new try.</summary>
    private bool Fail(StoreProblem cause)
    {
        if (refusal == StoreProblem.None)
        {
            problems.Enqueue(cause);
        }

        refusal = cause;
        return false;
    }

    /// <summary>The system lets go of the claim when the program ends, however it ends.</summary>
    private void Claim()
    {
        string file = path + ".lock";
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
            claim = Patience.Get(() => new FileStream(file, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Where not even this file can be made, the first save will tell.
            Obstacle = error is IOException && File.Exists(file) ? StoreObstacle.SecondProgram : StoreObstacle.None;
        }
    }
}
