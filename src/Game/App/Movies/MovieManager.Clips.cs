/*
 * Plays a clip from content through a single FilmPlayer, made on first use, and hands its picture
 * to the caller's RawImage. PlayOnImage stores what to do with the picture, then LoadAndPlay loads
 * and starts the clip. An empty path, a failed load and the player's Stopped event all lead to
 * ExcuteStop, which runs onMovieStop once and lifts the music pause. Set onMovieStop before
 * calling PlayOnImage, because a failure is reported inside that call.
 */
namespace Dusmere.Game;

using System;
using Dusmere.Engine;

// Clips are films written in content: they run on a picture of whoever shows them.
public sealed partial class MovieManager
{
    private FilmPlayer? player;
    private Action<PictureTarget?>? onMovieLoaded;

    private FilmPlayer Player
    {
        get
        {
            if (player is null)
            {
                player = Object.GetOrAdd<FilmPlayer>();
                player.Translate = LocalizationManager.Instance.GetString;
                player.Stopped += MoviePlayerOnStop;
            }

            return player;
        }
    }

    public bool IsPlay() => Player.IsPlaying;

    /// <summary>Runs a clip on somebody's picture, which appears with the first frame.</summary>
    public void PlayOnImage(string path, RawImage? rawImage, bool isLoop, bool isStopBgm)
    {
        if (rawImage is null)
        {
            return;
        }

        // Or-ing leaves an earlier pause in place: a clip with isStopBgm false doesn't restart
        // music that is already paused.
        AudioManager.Instance.BgmPause |= isStopBgm;
        onMovieLoaded = picture =>
        {
            rawImage.Picture = picture;
            rawImage.Object.SetActive(true);
        };
        LoadAndPlay(path, isLoop);
    }

    /// <summary>Ends the clip; whoever waits for its end is told.</summary>
    public void Stop() => Player.IsPlaying = false;

    private static void LogMovie(string line) => Debug.LogFormat("#Movie#{0}", line);

    private void LoadAndPlay(string path, bool isLoop)
    {
        if (path.Length == 0)
        {
            LogMovie("move path null");
            ExcuteStop();
            return;
        }

        LogMovie("movie path : " + path);
        Player.IsLooping = isLoop;
        if (!Player.Load(Resources.Current.Bytes(path), path))
        {
            Debug.LogError("播放失败");
            ExcuteStop();
            return;
        }

        Player.IsPlaying = true;
        // Reached only after a successful load, so a failed clip leaves the RawImage as it was.
        onMovieLoaded?.Invoke(Player.Picture);
        LogMovie("movie length " + Player.Length);
    }

    private void MoviePlayerOnStop()
    {
        Player.Unload();
        ExcuteStop();
    }
}
