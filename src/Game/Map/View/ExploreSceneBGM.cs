/*
 * Starts the music of the current floor when the component starts, and stops it when the component
 * is destroyed. Two events ask for the music again or for a single sound of the scene; both go
 * unheeded unless the map's boss is alive, a check that the first start skips. The row is looked
 * up anew at each use.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The music and the air of the floor's page.</summary>
public sealed class ExploreSceneBGM : Component
{
    private SoundInstance? bgm;

    private static exploreSecene? Row =>
        PlayerData.Instance.currentDung is { } floor ? ConfigureManager.Instance.GetExploreSecene(floor.secene) : null;

    private static bool IsBossAlive => PlayerData.Instance.CurrentMap is { isBossDead: 0 };

    protected override void OnCreated()
    {
        this.Listen<SoundEventPlayExploreSceneBgm>(PlayExploreSceneBgm);
        this.Listen<SoundEventPlayExploreSceneSound>(PlayExploreSceneSound);
    }

    protected override void OnStarted() => PlayMusic();

    protected override void OnDestroyed() => bgm?.Stop();

    private static void PlayExploreSceneSound()
    {
        if (IsBossAlive && Row?.SoundOfScene is { } air)
        {
            AudioManager.Shot(air);
        }
    }

    private void PlayExploreSceneBgm()
    {
        if (IsBossAlive)
        {
            PlayMusic();
        }
    }

    private void PlayMusic()
    {
        if (Row is { } row && row.BGM.IsHasContent())
        {
            // Stopped before the field is overwritten, since afterwards nothing here could reach
            // the old instance.
            bgm?.Stop();
            bgm = PageMusic.Of(row);
            bgm.Start();
        }
    }
}
