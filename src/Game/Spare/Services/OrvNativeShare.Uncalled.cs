namespace Dusmere.Social;

using System;
using Dusmere.Engine;
using Dusmere.Game;
using SkiaSharp;

public sealed partial class OrvNativeShare
{
    /// <summary>For a platform that tells how a share ended, through the two methods below. A desktop does not.</summary>
    public Action<string>? onShareSuccess { get; set; }

    public Action<string>? onShareCancel { get; set; }

    public void ShareCurrentScreen() => StartRoutine(ShareWnd(null, "分享屏幕 " + Stamp, PopTime));

    public void ShareWithCapture(string shareText) => StartRoutine(ShareWnd(null, shareText, 0));

    /// <summary>Shares a picture that is shipped with the game.</summary>
    public void ShareStreamingFile(string text, string filePath)
    {
        using var image = Resources.Current.Bytes(filePath) is { Length: > 0 } bytes ? SKImage.FromEncodedData(bytes) : null;
        if (image is null)
        {
            Debug.LogError("can not load texture:" + filePath);
            return;
        }

        NativeShare(text, image);
    }

    public void OnNativeShareSuccess(string result)
    {
        Debug.LogFormat("#Share#success {0}", result);
        onShareSuccess?.Invoke(result);
    }

    public void OnNativeShareCancel(string result)
    {
        Debug.LogFormat("#Share#cancel {0}", result);
        onShareCancel?.Invoke(result);
    }

    public string ImageToBase64(SKImage? image) => image is null ? "" : Convert.ToBase64String(ToPng(image));
}
