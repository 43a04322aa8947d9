namespace Dusmere.Game;

using System;
using System.IO;
using System.Linq;
using Dusmere.Engine;

/// <summary>
/// Keeps the backup as one file in a folder; two computers that see the same folder share it. The folder may be slow or gone,
/// so only workers touch it, and nobody waits for them longer than <see cref="TimeLimit"/>.
/// </summary>
public sealed class FolderCloudService(string folder) : ICloudService
{
    public const string FileName = "Dusmere.backup";

    /// <summary>
    /// How the copy begins that stays of a replaced backup; the time follows. Whoever presses the wrong button on a new computer,
    /// even twice, has not lost his account.
    /// </summary>
    public const string PreviousName = "Dusmere.previous-";

    /// <summary>Of these the latest stay.</summary>
    public const int CopiesKept = 20;

    public const string NoBackup = "no backup yet";

    /// <summary>Many times what a full account takes.</summary>
    public const int LargestBackup = 16 << 20;

    private const string KeyLogin = "CloudFolderLogin";
    private const float TimeLimit = 20;

    public string Place => folder;

    public bool IsReachable => true;

    public bool IsHardCore => true;

    /// <summary>The login is for one folder: another setting logs out.</summary>
    public bool IsLogin => Preferences.Current.GetString(KeyLogin) == folder;

    public string UserId => new DirectoryInfo(folder).Name;

    private string Kept => Path.Combine(folder, FileName);

    public void HardcoreLogin(Action<string> onSuccess, Action<string> onFail) => Work(
        () => Directory.CreateDirectory(folder),
        _ => Preferences.Current.SetString(KeyLogin, folder),
        _ => onSuccess(UserId),
        onFail);

    public void QuerySmsCode(string phoneNumber, Action<bool> wasSent) => wasSent(false);

    public void CheckSmsCode(string phoneNumber, string code, Action onSuccess, Action<string> onFail) =>
        onFail("a folder knows no phones");

    public void Logout() => Preferences.Current.Delete(KeyLogin);

    public void Upload(string file, Action<string> onSuccess, Action<string> onFail)
    {
        byte[] backup = [];
        if (Try(() => backup = File.ReadAllBytes(file)) is { } failure)
        {
            onFail(failure.Message);
            return;
        }

        Work(() => Keep(backup), static _ => { }, onSuccess, onFail);
    }

    public void Download(string file, Action<string> onSuccess, Action<string> onFail) =>
        Work(Fetch, backup => ServiceFolder.Replace(file, backup), onSuccess, onFail);

    /// <summary>What the disk has to complain of; none when all went well.</summary>
    private static Exception? Try(Action work)
    {
        try
        {
            work();
            return null;
        }
        catch (Exception failure) when (ServiceFolder.IsDiskFailure(failure))
        {
            return failure;
        }
    }

    /// <summary>Does the far part on a worker, then the near part on the main thread. What comes too late is dropped.</summary>
    private static void Work<T>(Func<T> far, Action<T> near, Action<string> onSuccess, Action<string> onFail)
    {
        bool isAnswered = false;
        T result = default!;
        TimerManager.Instance.addDelayTimerf(TimeLimit, _ => Answer("timeout"));
        GameContext.Current.Get<WorkerPool>().Start(() =>
        {
            string? failure = Try(() => result = far())?.Message;
            GameContext.Current.Get<MainThread>().Post(() => Answer(failure));
        });

        void Answer(string? failure)
        {
            if (!isAnswered)
            {
                isAnswered = true;
                failure ??= Try(() => near(result)) is { } refusal ? $"{FilePreferenceStore.CauseOf(refusal)}" : null;
                (failure is null ? onSuccess : onFail)(failure ?? "");
            }
        }
    }

    private int Keep(byte[] backup)
    {
        // Of two uploads within a second, the first has put the older backup aside.
        string copy = Path.Combine(folder, BackupFile.NameOfCopy(PreviousName));
        ServiceFolder.Replace(Kept, backup, keptAs: File.Exists(copy) ? null : copy);

        // Later dates, which a clock that ran ahead has left, go first: else two uploads would throw away what the first has replaced.
        var copies = Directory.GetFiles(folder, PreviousName + "*")
            .OrderBy(old => string.CompareOrdinal(old, copy) <= 0).ThenBy(old => old, StringComparer.Ordinal);
        foreach (string old in copies.SkipLast(CopiesKept))
        {
            ServiceFolder.Discard(old);
        }

        return backup.Length;
    }

    private byte[] Fetch()
    {
        using var stream = File.Exists(Kept) ? File.OpenRead(Kept) : throw new IOException(NoBackup);
        byte[] backup = stream is { CanSeek: true, Length: <= LargestBackup }
            ? new byte[stream.Length]
            : throw new IOException("too large for a backup");
        stream.ReadExactly(backup);
        return backup;
    }
}
