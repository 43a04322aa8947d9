namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The campsite's music: it goes on while the campsite is loaded anew, and stops in any other scene.</summary>
public sealed class MainMenuBGM : BehaviourSingleton<MainMenuBGM>
{
    private const string Campsite = "Campsite_new";

    private SoundInstance? bgmEvent;
    private bool _isStart;

    public void PlayBGM()
    {
        if (!_isStart)
        {
            _isStart = true;
            string name = GlobalRandom.Current.Range(0, 2) == 0 ? "BgmOfMainMenu" : "BgmOfMainMenu2";
            bgmEvent = Audio.Current.Create("event:/BGM/" + name);
            bgmEvent.Start();
        }
    }

    public void StopBGM()
    {
        _isStart = false;
        bgmEvent?.Stop(fadeOut: false);
    }

    protected override void OnCreated() => Object.Loop.Scenes.Loaded += OnSceneLoaded;

    protected override void OnDestroyed() => Object.Loop.Scenes.Loaded -= OnSceneLoaded;

    private void OnSceneLoaded(string scene)
    {
        if (scene == Campsite)
        {
            PlayBGM();
        }
        else
        {
            StopBGM();
        }
    }
}
