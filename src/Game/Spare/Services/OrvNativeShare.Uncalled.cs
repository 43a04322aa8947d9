namespace Dusmere.Social;

using System;
using System.Collections.Generic;
using System.IO;
using Dusmere.Engine;
using Dusmere.Game;
using SkiaSharp;

public sealed partial class OrvNativeShare
{
    public const string key_lastSavedShareImgPath = "key_lastSavedShareImgPath";

    /// <summary>Seconds that a window gets to unfold before its picture is taken.</summary>
    private const float PopTime = 0.3f;
    private const string PicturePrefix = "SharedImg_";

    /// <summary>For a platform that tells how a share ended, through the two methods below. A desktop does not.</summary>
    public Action<string>? onShareSuccess { get; set; }

    public Action<string>? onShareCancel { get; set; }

    private static string Stamp => $"{DeviceClock.Now:yyyy-MM-dd-HH-mm-ss}";

    private static string CacheFolder => ServiceFolder.PathOf("cache");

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

    /// <summary>Opens a window for the caller to fill, shares its picture a moment later and closes it again.</summary>
    public T? SharePopWnd<T>(string shareTxt) where T : Window
    {
        var window = PopupWindowManager.Instance.showPopupWindow<T>();
        (window as UIPassShare)?.ShowForPicture();
        StartRoutine(ShareWnd(window, shareTxt, PopTime));
        return window;
    }

    /// <summary>Saves the picture in the place of the one that was shared before.</summary>
    public void NativeShare(string text, SKImage texture)
    {
        // The stored path is only a preference, which anybody may have changed.
        string last = Preferences.Current.GetString(key_lastSavedShareImgPath);
        if (Path.GetDirectoryName(last) == CacheFolder
            && Path.GetFileName(last).StartsWith(PicturePrefix, StringComparison.Ordinal)
            && Path.GetExtension(last) == ".png")
        {
            ServiceFolder.Discard(last);
        }

        string file = Path.Combine(CacheFolder, $"{PicturePrefix}{Stamp}.png");
        Preferences.Current.SetString(key_lastSavedShareImgPath, file);
        try
        {
            ServiceFolder.Replace(file, ToPng(texture));
            HandOver(file, text);
        }
        catch (Exception failure) when (ServiceFolder.IsDiskFailure(failure))
        {
            Debug.LogError(failure.Message);
        }
    }

    private void PrintAndShareScreenEndOfFrame(string shareText)
    {
        using var screen = Renderer.Current.Capture();
        NativeShare(shareText, screen);
    }

    private IEnumerator<Wait> ShareWnd(Window? wnd, string shareText, float waitPopTime)
    {
        if (waitPopTime > 0)
        {
            yield return Wait.Seconds(waitPopTime);
        }

        yield return Wait.EndOfFrame;
        PrintAndShareScreenEndOfFrame(shareText);
        wnd.OrNone()?.Close();
    }

    /// <summary>Three colours a pixel, without a fourth channel.</summary>
    private static byte[] ToPng(SKImage image)
    {
        using var opaque = new SKBitmap(image.Width, image.Height, SKColorType.Rgba8888, SKAlphaType.Opaque);
        image.ReadPixels(opaque.Info, opaque.GetPixels(), opaque.RowBytes, 0, 0);
        using var png = opaque.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }
}
