namespace Dusmere.Social;

using System;
using System.IO;
using Dusmere.Engine;
using Dusmere.Game;

/// <summary>
/// Gets something ready to be passed on: its file is saved, its folder shown and its text put on the clipboard. The game
/// itself sends nothing anywhere.
/// </summary>
public sealed partial class OrvNativeShare : BehaviourSingleton<OrvNativeShare>
{
    public void Init() => ListenToTreasures();

    partial void ListenToTreasures();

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

    private static void HandOver(string file, string text)
    {
        // A picture without words leaves the clipboard as the player had it.
        if (!string.IsNullOrWhiteSpace(text))
        {
            CopyBoard.Instance.ToClipBoard(text);
        }

        Host.Current?.OpenAddress(new Uri(Path.GetDirectoryName(file)!).AbsoluteUri);
    }
}
