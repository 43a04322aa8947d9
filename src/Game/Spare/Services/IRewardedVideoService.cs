namespace Dusmere.Game;

using System;

/// <summary>A second source of videos that pay. The game ships none. It answers on the main thread.</summary>
public interface IRewardedVideoService
{
    /// <summary>Answers with what went wrong; none when all is well.</summary>
    void Start(string appId, string appKey, Action<string?> whenStarted);

    bool HasVideo(string placement);

    void Load(string placement, Action onLoaded, Action<string> onFail);

    /// <summary>Tells at the close whether the video was watched far enough to pay.</summary>
    void Show(string placement, Action<bool> onClosed, Action<string> onFail);

    void Clean(string placement);
}
