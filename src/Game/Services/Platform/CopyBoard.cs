namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Puts a text where other programs can paste it.</summary>
public sealed class CopyBoard : Singleton<CopyBoard>
{
    public void ToClipBoard(string str) => Host.Current?.Clipboard = str;
}
