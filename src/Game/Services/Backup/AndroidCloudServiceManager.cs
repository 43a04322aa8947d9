namespace Dusmere.Game;

using System;
using System.IO;
using System.Linq;
using Dusmere.Engine;

/// <summary>
/// Carries the saves to the cloud service and back, through a file in the data folder. <see cref="AndroidCloudAssist"/> takes
/// the service's answers.
/// </summary>
public sealed partial class AndroidCloudServiceManager : Singleton<AndroidCloudServiceManager>
{
    /// <summary>How the copy begins that is kept of the saves before a restore; the time follows.</summary>
    public const string BeforeRestore = "before-restore-";

    private readonly AndroidCloudAssist answers;

    public AndroidCloudServiceManager() => answers = new AndroidCloudAssist(this);

    /// <summary>The one that the game was given, else a folder.</summary>
    public ICloudService Service { get; } =
        GameContext.Current.Find<ICloudService>() ?? new FolderCloudService(ServiceFolder.PathOf(ServiceSettings.Current.CloudFolder));

    public string filePath { get; } = ServiceFolder.PathOf("test2.txt");

    public Action? OnUploadSuccess { get; set; }

    public Action? OnUploadFail { get; set; }

    public Action? AfterTryDownLoad { get; set; }

    /// <summary>The service is known to hold a backup of this account.</summary>
    public bool HasCloudData { get; internal set; }

    /// <summary>When that backup was made, as a web date.</summary>
    public string CloudDataTime { get; internal set; } = "";

    public void Upload()
    {
        if (PrefKeyCenter.RefreshUploadTime() && WriteToFile() && CheckParaCorrect())
        {
            Service.Upload(filePath, answers.UploadSuccess, answers.UploadFail);
            Debug.Log("文件开始上传");
        }
        else
        {
            OnUploadFail?.Invoke();
        }
    }

    /// <summary>Fetches the backup only to learn whether there is one, and how old it is.</summary>
    public void TryDownLoad() => Fetch(answers.TryDownLoadSuccess, answers.TryDownLoadFail);

    /// <summary>Fetches the backup, restores it and ends the program.</summary>
    public void DownLoad() => Fetch(answers.DownLoadSuccess, answers.DownLoadFail);

    public bool WriteToFile()
    {
        Debug.Log("写入文件:" + filePath);
        if (TryWrite(filePath, BackupFile.Write(PrefKeyCenter.ReadAllPrefKey())) != StoreProblem.None)
        {
            return false;
        }

        Debug.Log("文件写入完成");
        return true;
    }

    public bool CheckParaCorrect() => ParseFile()?.UploadTime is not null;

    /// <summary>
    /// Restores the fetched file, all of it or nothing, and only once the present state has been put aside. Gives whether that
    /// was done.
    /// </summary>
    /// <param name="cause">What kept this computer from it; none also when the backup itself was refused.</param>
    public bool ReadFromFile(out StoreProblem cause)
    {
        cause = StoreProblem.None;
        if (ParseFile() is not { UploadTime: not null, IsTorn: false } backup || !PrefKeyCenter.IsSound(backup.Entries))
        {
            return false;
        }

        cause = KeepPresentState();
        if (cause != StoreProblem.None)
        {
            return false;
        }

        if (!PrefKeyCenter.RefreshAllPrefKey(backup.Entries))
        {
            cause = Preferences.Current.Refusal;
            return false;
        }

        EventCenter.instance.Raise(new CloseSaveOnDestroy());
        return true;
    }

    internal BackupFile? ParseFile()
    {
        try
        {
            string text = File.ReadAllText(filePath);
            Debug.Log("开始云存档解析");
            return BackupFile.Parse(text);
        }
        catch (Exception failure) when (ServiceFolder.IsDiskFailure(failure))
        {
            Debug.LogError("不存在存档文件");
            return null;
        }
    }

    private static StoreProblem TryWrite(string file, byte[] content)
    {
        try
        {
            ServiceFolder.Replace(file, content);
            return StoreProblem.None;
        }
        catch (Exception failure) when (ServiceFolder.IsDiskFailure(failure))
        {
            Debug.LogError(failure.Message);
            return FilePreferenceStore.CauseOf(failure);
        }
    }

    /// <summary>The copy is a backup itself: laid into the cloud's folder, it undoes the restore.</summary>
    private static StoreProblem KeepPresentState()
    {
        string now = NetworkTimeManager.Instance.GetNetDateTime();
        var entries = PrefKeyCenter.ReadAllPrefKey()
            .Select(entry => entry.KeyName == PrefKeyCenter.KeyLastUploadTime ? entry with { KeyValue = now } : entry);
        return TryWrite(ServiceFolder.PathOf(BackupFile.NameOfCopy(BeforeRestore)), BackupFile.Write(entries));
    }

    private void Fetch(Action<string> onSuccess, Action<string> onFail)
    {
        // What a failed upload has left must not pass for the answer.
        ServiceFolder.Discard(filePath);
        Service.Download(filePath, onSuccess, onFail);
    }
}
