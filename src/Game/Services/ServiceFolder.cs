namespace Dusmere.Game;

using System;
using System.IO;
using Dusmere.Engine;

/// <summary>
/// Where the services keep their files: the data folder. A game that leaves the player's saves alone (a sample, a picture)
/// gets a folder that ends with it, so that its made-up account can never be uploaded over the real backup.
/// </summary>
public sealed class ServiceFolder : IDisposable
{
    private readonly bool isScratch = Preferences.Current is not FilePreferenceStore;
    private readonly string path;

    public ServiceFolder() => path = isScratch ? Path.Combine(Path.GetTempPath(), "dusmere-" + Guid.NewGuid()) : DataFolder.Current;

    /// <summary>The full path of something in it. Whoever writes there makes the folders on the way.</summary>
    public static string PathOf(string name) => Path.GetFullPath(name, GameContext.Current.Get<ServiceFolder>().path);

    /// <summary>Whether a failure is the disk's, not the program's.</summary>
    public static bool IsDiskFailure(Exception failure) => failure is IOException or UnauthorizedAccessException;

    /// <summary>
    /// Replaces a file in one step: who reads it meanwhile, or after a power cut, finds the old one or the new one whole.
    /// </summary>
    /// <param name="file">What to replace.</param>
    /// <param name="content">All of its new content.</param>
    /// <param name="keptAs">Where the replaced file stays; none when it may go.</param>
    public static void Replace(string file, ReadOnlySpan<byte> content, string? keptAs = null)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        string beside = $"{file}.{Guid.NewGuid():N}.tmp";
        try
        {
            using (var stream = new FileStream(beside, FileMode.CreateNew))
            {
                stream.Write(content);
                stream.Flush(flushToDisk: true);
            }

            Patience.Run(() =>
            {
                if (keptAs is not null && File.Exists(file))
                {
                    File.Replace(beside, file, keptAs, ignoreMetadataErrors: true);
                }
                else
                {
                    File.Move(beside, file, overwrite: true);
                }
            });
        }
        finally
        {
            File.Delete(beside);
        }
    }

    /// <summary>Deletes a file that has served; one that stays does no harm.</summary>
    public static void Discard(string file)
    {
        try
        {
            File.Delete(file);
        }
        catch (Exception failure) when (IsDiskFailure(failure))
        {
            Debug.Log(failure.Message);
        }
    }

    public void Dispose()
    {
        if (isScratch && Directory.Exists(path))
        {
            Directory.Delete(path, recursive: true);
        }
    }
}
