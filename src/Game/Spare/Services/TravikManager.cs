namespace Dusmere.Travik;

using System;
using Dusmere.Engine;
using Dusmere.Game;

/// <summary>The operations partner's entry to videos. A desktop shows none, so each counts as played the moment it is asked for.</summary>
public sealed class TravikManager : Singleton<TravikManager>
{
    /// <summary>What a video pays for; run by <see cref="OnAdShowSuccess"/>.</summary>
    public Action? OnPlayVideoOver { get; set; }

    /// <summary>A partner's video silences the game; this gives it its voice back.</summary>
    public void Init() => Audio.Current.IsPaused = false;

    public bool PlayAD() => true;

    /// <summary>The partner's word that a video was watched to its end.</summary>
    public void OnAdShowSuccess()
    {
        OnPlayVideoOver?.Invoke();
        Init();
        PopupWindowManager.Instance.ShowTipPro("广告播放成功!");
        Debug.Log("广告播放成功!");
    }

    public void OnAdShowFail(string reason)
    {
        Debug.Log("广告播放失败! error:" + reason);
        PopupWindowManager.Instance.ShowTipPro(LocalizationManager.Instance.GetString("UIADF"));
        Init();
    }

    // The partner's other notices only go into the log.
    public void OnAdStartShow() => Debug.Log("广告开始播放!");

    public void OnInterstitialStartShow() => Debug.Log("插屏开始播放!");

    public void OnInterstitialShowSuccess() => Debug.Log("插屏播放成功!");

    public void OnInterstitialShowFail(string reason) => Debug.Log("插屏播放失败!原因:" + reason);

    public void OnBannerAdsShowSuccess() => Debug.Log("Banner播放成功!");

    public void OnBannerAdsShowFail(string reason) => Debug.Log("Banner播放失败! 原因:" + reason);

    public void OnSplashAdShowSuccess() => Debug.Log("开屏播放成功!");

    public void OnSplashAdShowFail() => Debug.Log("开屏播放失败!");

    public void OnSplashAdClosed() => Debug.Log("开屏关闭!");
}
