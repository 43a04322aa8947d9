namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>What follows from each answer of the cloud service.</summary>
internal sealed class AndroidCloudAssist(AndroidCloudServiceManager cloud)
{
    /// <summary>Seconds in which the player can read why the program ends. Nothing is stored meanwhile.</summary>
    private const float LastWords = 2;

    private static EventCenter Bus => EventCenter.instance;

    public void UploadSuccess(string info)
    {
        Debug.Log("触发上传成功回调");
        ServiceFolder.Discard(cloud.filePath);

        // Only now: a failed upload must not name a backup that does not exist.
        cloud.HasCloudData = true;
        cloud.CloudDataTime = Preferences.Current.GetString(PrefKeyCenter.KeyLastUploadTime);
        cloud.OnUploadSuccess?.Invoke();
    }

    public void UploadFail(string info)
    {
        cloud.OnUploadFail?.Invoke();
        Debug.LogErrorFormat("云存档上传失败,msg:{0}", info);
    }

    public void TryDownLoadSuccess(string info)
    {
        Debug.Log("尝试下载成功");
        if (cloud.ParseFile()?.UploadTime is { } time)
        {
            Debug.Log("获取到云端存档并进行解析");
            cloud.HasCloudData = true;
            cloud.CloudDataTime = time;
        }

        ServiceFolder.Discard(cloud.filePath);
        cloud.AfterTryDownLoad?.Invoke();
    }

    public void TryDownLoadFail(string info)
    {
        Debug.LogErrorFormat("云存档下载失败,msg:{0}", info);
        cloud.HasCloudData = false;
    }

    public void DownLoadSuccess(string info)
    {
        bool isRestored = cloud.ReadFromFile(out var cause);
        ServiceFolder.Discard(cloud.filePath);
        if (!isRestored)
        {
            Fail(cause, cause == StoreProblem.None ? "the backup was refused" : $"{cause}");
            return;
        }

        // The next start reads what was restored.
        Bus.Raise(new UIEventShowTip("UITipDownLoadSuccess"));
        TimerManager.Instance.addDelayTimerf(LastWords, static _ => Host.Current?.Quit());
    }

    public void DownLoadFail(string info) => Fail(Enum.TryParse(info, out StoreProblem cause) ? cause : StoreProblem.None, info);

    public void OnLoginSuccess(string uid)
    {
        Preferences.Current.SetString(PrefKeyCenter.KeyUserIdOrPhoneNum, uid);
        Bus.Raise(new UIEventShowTip("UITipLoginSuccess"));
        cloud.AfterLogin?.Invoke();
        cloud.TryDownLoad();
        Bus.Raise(new UIEventCloseWaitingPop());
    }

    public void OnLoginFailed(string msg)
    {
        Bus.Raise(new UIEventShowTip("UITipLoginFail"));
        Bus.Raise(new UIEventCloseWaitingPop());
    }

    /// <param name="cause">What this computer's own disk has refused; none when the fault is the backup's or the service's.</param>
    /// <param name="info">The same for the log.</param>
    private static void Fail(StoreProblem cause, string info)
    {
        Bus.Raise(new UIEventCloseWaitingPop());
        Bus.Raise(new UIEventShowTip(cause switch
        {
            StoreProblem.DiskFull => "UITipDownLoadDiskFull",
            StoreProblem.WriteForbidden or StoreProblem.FileHeld or StoreProblem.NotWritten => "UITipDownLoadNotWritten",
            _ => "UITipDownLoadFail",
        }));
        Debug.LogErrorFormat("云存档下载失败,msg:{0}", info);
    }
}
