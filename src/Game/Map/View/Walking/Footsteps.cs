namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Called by name from a figure's walking clip.</summary>
public sealed class Footsteps : Component
{
    public void PlayMoveSoundLeft() => AudioManager.Shot("HeroRun1");

    public void PlayMoveSoundRight() => AudioManager.Shot("HeroRun2");
}
