namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The bare scene in which a video has the memory to itself.</summary>
public sealed class AdSceneMain : Component
{
    public void Leave() => LevelManager.Instance.LoadMainMenu(isFirst: false);
}
