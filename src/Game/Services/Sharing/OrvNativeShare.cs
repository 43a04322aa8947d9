namespace Dusmere.Social;

using System;
using System.Collections.Generic;
using System.IO;
using Dusmere.Engine;
using Dusmere.Events;
using Dusmere.Game;
using SkiaSharp;

/// <summary>
/// Gets something ready to be passed on: its file is saved, its folder shown and its text put on the clipboard. The game
/// itself sends nothing anywhere.
/// </summary>
public sealed partial class OrvNativeShare : BehaviourSingleton<OrvNativeShare>
{
    public const string key_lastSavedShareImgPath = "key_lastSavedShareImgPath";

    /// <summary>Seconds that a window gets to unfold before its picture is taken.</summary>
    private const float PopTime = 0.3f;
    private const string PicturePrefix = "SharedImg_";

    private static string Stamp => $"{DeviceClock.Now:yyyy-MM-dd-HH-mm-ss}";

    private static string CacheFolder => ServiceFolder.PathOf("cache");

    public void Init() => ListenToTreasures();

    partial void ListenToTreasures();

    /// <summary>Opens a window for the caller to fill, shares its picture a moment later and closes it again.</summary>
    public T? SharePopWnd<T>(string shareTxt) where T : Window
    {
        var window = PopupWindowManager.Instance.showPopupWindow<T>();
        (window as UIPassShare)?.ShowForPicture();
        StartRoutine(ShareWnd(window, shareTxt, PopTime));
        return window;
    }

    /// <summary>False when there is no log yet.</summary>
    public bool ShareLog()
    {
        if (Logger.GetFileLogger() is not { } log)
        {
            return false;
        }

        string shared = "";
        bool isShared = log.TryDealLogFile(file => HandOver(shared = file, "这是日志"));
        Debug.Log($"Share log {isShared} {shared}");
        return isShared;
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

    /// <summary>Three colours a pixel, without a fourth channel.</summary>
    private static byte[] ToPng(SKImage image)
    {
        using var opaque = new SKBitmap(image.Width, image.Height, SKColorType.Rgba8888, SKAlphaType.Opaque);
        image.ReadPixels(opaque.Info, opaque.GetPixels(), opaque.RowBytes, 0, 0);
        using var png = opaque.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }

    private static void HandOver(string file, string text)
    {
        // A picture without words leaves the clipboard as the player had it.
        if (!string.IsNullOrWhiteSpace(text))
        {
            CopyBoard.Instance.ToClipBoard(text);
        }

        Host.Current?.OpenAddress(new Uri(Path.GetDirectoryName(file)!).AbsoluteUri);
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
}
