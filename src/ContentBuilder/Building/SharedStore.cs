namespace Dusmere.ContentBuilder;

using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Security.Cryptography;
using System.Text;
using System.Threading;

/// <summary>
/// Keeps what takes long to make, under a key that follows from all that it is made of. The working copies of one user share it:
/// a second one, or a return to an older branch, paints nothing again, and those that build at the same time split the work.
/// </summary>
internal sealed class SharedStore
{
    private static readonly TimeSpan KeptFor = TimeSpan.FromDays(14);

    private readonly string folder = Environment.GetEnvironmentVariable("DUSMERE_BUILD_CACHE") is { Length: > 0 } chosen
        ? chosen
        : Path.Combine(Path.GetTempPath(), "dusmere-build-" + Environment.UserName);

    public static string KeyOf(params IEnumerable<string> ingredients) =>
        Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(string.Join('\0', ingredients))));

    public bool Has(string key) => File.Exists(FileOf(key));

    public byte[] Read(string key)
    {
        File.SetLastWriteTimeUtc(FileOf(key), DateTime.UtcNow);
        return File.ReadAllBytes(FileOf(key));
    }

    /// <summary>Makes what is not there yet, a thread a core. What has a mistake is told and stays missing.</summary>
    /// <param name="what">For the lines that tell how far it has come: "pictures".</param>
    public void Fill(string what, IEnumerable<(string Key, Func<byte[]> Make)> orders, Report report)
    {
        var open = new ConcurrentQueue<(string Key, Func<byte[]> Make)>(orders.Where(order => !Has(order.Key)));
        if (open.IsEmpty)
        {
            return;
        }

        Directory.CreateDirectory(folder);
        using var progress = new Progress(what, open.Count);

        // Threads of their own: the pool would hand these long jobs its threads one by one, and starve the other steps.
        List<Thread> workers = [.. Enumerable.Range(0, Math.Min(open.Count, Environment.ProcessorCount)).Select(_ => new Thread(Work))];
        workers.ForEach(worker => worker.Start());
        workers.ForEach(worker => worker.Join());

        void Work()
        {
            while (open.TryDequeue(out var order))
            {
                if (TryMake(order.Key, order.Make, report))
                {
                    progress.Advance();
                }
                else
                {
                    open.Enqueue(order);
                    Thread.Sleep(20);
                }
            }
        }
    }

    /// <summary>Once a day, throws out what nobody has asked for in a long time.</summary>
    public void Tidy()
    {
        string mark = FileOf("tidied");
        if (!Directory.Exists(folder) || File.GetLastWriteTimeUtc(mark) > DateTime.UtcNow.AddDays(-1))
        {
            return;
        }

        File.WriteAllText(mark, "");
        foreach (var file in new DirectoryInfo(folder).EnumerateFiles().Where(file => file.LastWriteTimeUtc < DateTime.UtcNow - KeptFor))
        {
            file.Delete();
        }
    }

    /// <summary>False while somebody else is at it. The system lifts the claim of a builder that dies.</summary>
    private bool TryMake(string key, Func<byte[]> make, Report report)
    {
        using var claim = TryClaim(key);
        if (claim == null || Has(key))
        {
            return Has(key);
        }

        try
        {
            // It gets its name in one step: what is there is whole.
            string unfinished = FileOf(Path.GetRandomFileName());
            File.WriteAllBytes(unfinished, make());
            File.Move(unfinished, FileOf(key), overwrite: true);
        }
        catch (MistakeException mistake)
        {
            report.Error(mistake.Place, mistake.Message);
        }

        return true;
    }

    private FileStream? TryClaim(string key)
    {
        try
        {
            return new FileStream(FileOf(key + ".claim"), FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
        }
        catch (IOException) when (File.Exists(FileOf(key + ".claim")))
        {
            return null;
        }
    }

    private string FileOf(string key) => Path.Combine(folder, key);
}
