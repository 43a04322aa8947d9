/*
 * Keeps one tune running for the campsite, driven by the scene loop's Loaded event. Loading the
 * campsite calls PlayBGM, which does nothing while _isStart is set; loading another scene calls
 * StopBGM, which clears the flag, so the next visit draws a tune again.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The campsite's music: it goes on while the campsite is loaded anew, and stops in any other scene.</summary>
public sealed class MainMenuBGM : BehaviourSingleton<MainMenuBGM>
{
    private SoundInstance? bgmEvent;
    private bool _isStart;

    public void PlayBGM()
    {
        if (!_isStart)
        {
            _isStart = true;
            string name = ShowRandom.Current.Pick(["BgmOfMainMenu", "BgmOfMainMenu2"]);
            bgmEvent = Audio.Current.Create("event:/BGM/" + name);
            bgmEvent.Start();
        }
    }

    public void StopBGM()
    {
        _isStart = false;
        // Before the first PlayBGM there is no instance yet, and nothing to stop.
        bgmEvent?.Stop(fadeOut: false);
    }

    protected override void OnCreated() => Object.Loop.Scenes.Loaded += OnSceneLoaded;

    protected override void OnDestroyed() => Object.Loop.Scenes.Loaded -= OnSceneLoaded;

    private void OnSceneLoaded(string scene)
    {
        if (scene == LevelManager.CampsiteScene)
        {
            PlayBGM();
        }
        else
        {
            StopBGM();
        }
    }
}
