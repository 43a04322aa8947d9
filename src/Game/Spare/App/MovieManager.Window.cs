namespace Dusmere.Game;

using System;
using Dusmere.Engine;

// Clips over the whole screen.
public sealed partial class MovieManager
{
    private const string path_endFileGoodEnding = "/EndGame.avi.bytes";
    private const string path_endFileBadEnding = "/EndGameBad.avi.bytes";

    public PictureTarget? TextureOfMovie => player?.Picture;

    /// <summary>Shows the running clip on one more picture.</summary>
    public void SetMovieAim(RawImage img) => img.Picture = TextureOfMovie;

    /// <summary>Runs a clip in a window of its own; that of an ending stays until its caller has the next screen ready.</summary>
    public void Play(string path, bool isShowJump, bool isShowJumpForever)
    {
        AudioManager.Instance.BgmPause = true;
        if (PopupWindowManager.Instance.showPopupWindow<MovieWindow>() is not { } window)
        {
            ExcuteStop();
            return;
        }

        if (path is not (path_endFileGoodEnding or path_endFileBadEnding))
        {
            onMovieStop += window.Close;
        }

        onMovieLoaded = picture => window.SetTextureWithMovie(picture, isShowJump, isShowJumpForever);
        LoadAndPlay(path, isLoop: false);
    }

    /// <summary>The logo is no film: whoever waits for its end goes on at once.</summary>
    public void PlayLogoMovie(Action? onMovieFinish, bool isShowJump)
    {
        Debug.Log("播放Logo动画");
        onMovieStop += onMovieFinish;
        ExcuteStop();
    }
}
