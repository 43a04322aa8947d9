namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.IO;

/// <summary>How the last whole state is found among the files that a stopped program or a failing disk has left.</summary>
public sealed partial class FilePreferenceStore
{
    private void Load()
    {
        try
        {
            var current = Read(path);
            var before = current.State is FileState.Whole or FileState.Later ? current : Read(previousPath);
            if (before.State == FileState.Later)
            {
                Obstacle = StoreObstacle.LaterFormat;
                return;
            }

            var unfinished = ReadUnfinished(before);
            var last = unfinished ?? before;

            // Renamed, so that no later save overwrites them.
            isDamageLeft = !SetAside(current);
            bool isAllAside = SetAside(before) && !isDamageLeft;
            if (last.State != FileState.Whole && !isAllAside)
            {
                // Nothing can be read or renamed: the disk is gone rather than the tale.
                Obstacle = StoreObstacle.Busy;
                return;
            }

            if (current.State == FileState.Damaged || before.State == FileState.Damaged)
            {
                problems.Enqueue(last.State == FileState.Whole ? StoreProblem.PreviousStateUsed : StoreProblem.StartedEmpty);
            }

            foreach (var (key, value) in last.Values)
            {
                Values[key] = value;
            }

            ownHead = current.Head;
            if (unfinished is not null)
            {
                FinishSave(unfinished.Head!);
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Obstacle = error is IOException ? StoreObstacle.Busy : StoreObstacle.NoAccess;
        }
    }

    /// <summary>
    /// The file of a save that was cut short before its renaming, or whose renaming was lost when the power failed; none when it
    /// isn't whole or older than the one that would be used without it.
    /// </summary>
    private StoredFile? ReadUnfinished(StoredFile other)
    {
        try
        {
            return File.Exists(newPath) && Read(newPath) is { State: FileState.Whole } file
                && (other.State != FileState.Whole || File.GetLastWriteTimeUtc(newPath) >= File.GetLastWriteTimeUtc(other.Path))
                ? file : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    /// <summary>The next save would write over the only copy of the last one.</summary>
    private void FinishSave(byte[] head)
    {
        try
        {
            PutInPlace(head);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // What holds the files will refuse that save, too, which tells the player.
        }
    }

    private static StoredFile Read(string file)
    {
        try
        {
            byte[] bytes = Patience.Get(() => File.ReadAllBytes(file));
            Dictionary<string, object> values = [];
            return PreferenceFile.Read(bytes, values) ? new(file, FileState.Whole, values, bytes[..PreferenceFile.HeadLength])
                : new(file, PreferenceFile.IsLater(bytes) ? FileState.Later : FileState.Damaged, []);
        }
        catch (IOException error) when (error is FileNotFoundException or DirectoryNotFoundException)
        {
            return new(file, FileState.Missing, []);
        }
        catch (IOException error) when (IsDamage(error))
        {
            return new(file, FileState.Damaged, []);
        }
    }

    /// <summary>Whether the disk can't read what it has stored, by the number of Linux and macOS or those of Windows.</summary>
    private static bool IsDamage(IOException error) =>
        error.HResult is 5 or unchecked((int)0x80070017) or unchecked((int)0x8007045D);

    /// <summary>False when a damaged file keeps its name.</summary>
    private bool SetAside(StoredFile file)
    {
        try
        {
            if (file.State == FileState.Damaged)
            {
                Patience.Run(() => File.Move(file.Path, NameAside("damaged")));
            }

            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    private enum FileState
    {
        Missing,
        Whole,
        Damaged,
        Later,
    }

    private sealed record StoredFile(string Path, FileState State, Dictionary<string, object> Values, byte[]? Head = null);
}
