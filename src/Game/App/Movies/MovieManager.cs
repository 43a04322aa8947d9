namespace Dusmere.Game;

using System;

/// <summary>Shows the story films, and tells whoever asked when one is over.</summary>
public sealed partial class MovieManager : BehaviourSingleton<MovieManager>
{
    /// <summary>What to do when the film ends; runs once, however it ends.</summary>
    public Action? onMovieStop { get; set; }

    public void PlayStart(bool isShowJump) => ShowAndroidMovie(FilmType.Start, canJump: true);

    public void PlayEnd(FilmType type, bool isShowJump) => ShowAndroidMovie(type, isShowJump);

    public void ShowAndroidMovie(FilmType type, bool canJump)
    {
        AudioManager.Instance.BgmPause = true;
        string music = type == FilmType.Start ? "startGameBGM" : "endGameBGM";
        var windows = PopupWindowManager.Instance;
        var film = type switch
        {
            FilmType.GoodEnding => windows.showPopupWindow<UIEndGameMovie>(),
            FilmType.BadEnding => windows.showPopupWindow<UIBadEndGameMovie>(),
            _ => windows.showPopupWindow<UIStartGameMovie>(),
        };
        if (film is null)
        {
            ExcuteStop();
            return;
        }

        AudioManager.Shot(music);
        film.CanJump = canJump;

        if (type == FilmType.Start)
        {
            film.windowCloseListener += Stop;
        }
        else
        {
            // An ending stays on the screen until its caller has the next one ready.
            film.OnReplaceClose += Stop;
        }

        void Stop()
        {
            AudioManager.StopSoundEffectByName(music);
            ExcuteStop();
        }
    }

    private void ExcuteStop()
    {
        var end = onMovieStop;
        onMovieStop = null;
        try
        {
            end?.Invoke();
        }
        finally
        {
            AudioManager.Instance.BgmPause = false;
        }
    }
}
