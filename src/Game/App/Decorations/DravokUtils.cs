namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Fireworks that the events of an animation set off.</summary>
public sealed class DravokUtils : Component
{
    private SceneObject? last;

    /// <summary>A hidden child: each shot is a copy of it, at its place.</summary>
    public SceneObject? AllFireworks { get; set; }

    /// <summary>Replaces the last fireworks by new ones.</summary>
    public void Fire()
    {
        last.OrNone()?.Destroy();
        last = AllFireworks?.Copy(Object);
        last?.SetActive(true);
    }

    /// <summary>The fireworks are mute; the log tells where an animation asks for a sound.</summary>
    public void PlaySound(string estr) => Debug.Log("DravokUtils PlaySound " + estr);

    public void PlaySoundLoop(string estr) => Debug.Log("DravokUtils PlaySoundLoop " + estr);
}
