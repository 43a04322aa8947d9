namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>
/// Loads and shows the videos of an <see cref="IRewardedVideoService"/>, and pays for them as <see cref="AdSdkManager"/> does.
/// </summary>
public sealed class RewardedVideoSdkManager : Singleton<RewardedVideoSdkManager>
{
    private const float LongestWait = 15;

    /// <summary>Runs once, when the next video has loaded.</summary>
    private Action? OnLoadSuccess;

    private static ServiceSettings Settings => ServiceSettings.Current;

    /// <summary>None unless the game was given a service and the settings an id for it.</summary>
    private static IRewardedVideoService? Service =>
        Settings.VideoAppId.Length > 0 ? GameContext.Current.Find<IRewardedVideoService>() : null;

    private static string CodeId => Settings.VideoPlacement;

    public void Init()
    {
        Debug.Log("Developer init sdk");
        Service?.Start(Settings.VideoAppId, Settings.VideoAppKey, static failure =>
            Debug.Log(failure is null ? "Developer Develop callback SDK initSuccess" : "Developer callback SDK initFail:" + failure));
    }

    public bool IsReady()
    {
        bool isReady = Service?.HasVideo(CodeId) ?? false;
        Debug.Log("Developer isReady video...." + isReady);
        return isReady;
    }

    public void PreLoadVideo()
    {
        if (!IsReady())
        {
            LoadVideo(null);
        }
    }

    public void LoadVideo(Action? afterLoad)
    {
        if (Service is not { } service)
        {
            GiveUp();
            return;
        }

        OnLoadSuccess = afterLoad ?? OnLoadSuccess;
        service.Load(CodeId, OnLoaded, static failure =>
        {
            Debug.LogError("Developer video load fail:" + failure);
            GiveUp();
        });
    }

    public void ShowVideo()
    {
        PopupWindowManager.Instance.showTipsWindow<UIWait>()?.Register();
        TimerManager.Instance.addDelayTimerf(LongestWait, static _ => EndWait());
        if (IsReady())
        {
            Debug.Log("Developer show video....");
            Service?.Show(CodeId, OnClosed, OnPlayFail);
        }
        else
        {
            Debug.Log("广告未准备好");
            LoadVideo(ShowVideo);
        }
    }

    public void CleanAd()
    {
        Debug.Log("Developer cleanad ....");
        Service?.Clean(CodeId);
    }

    private static void EndWait() => EventCenter.instance.Raise(new UIEventCloseWaitingPop());

    private static void GiveUp()
    {
        EndWait();
        PopupWindowManager.Instance.ShowTipByKey("UIADF");
    }

    private void OnLoaded()
    {
        var then = OnLoadSuccess;
        OnLoadSuccess = null;
        then?.Invoke();
    }

    private void OnPlayFail(string failure)
    {
        Debug.Log("Developer video play fail:" + failure);
        GiveUp();
        CleanAd();
    }

    private void OnClosed(bool isReward)
    {
        if (isReward)
        {
            AdSdkManager.Instance.CallBackSuccess();
        }

        EndWait();
        CleanAd();
        PreLoadVideo();
    }
}
