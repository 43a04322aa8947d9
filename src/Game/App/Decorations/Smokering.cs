/*
 * Waits one second, then copies the target every spawnspeed seconds until it is no longer alive.
 * Each copy takes the target's place and turn at that moment.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>Sends up a copy of a puff every few seconds.</summary>
public sealed class Smokering : Component
{
    public SceneObject? target { get; set; }

    public float spawnspeed { get; set; } = 2;

    protected override void OnStarted() => StartRoutine(Smoke());

    private IEnumerator<Wait> Smoke()
    {
        yield return Wait.Seconds(1);
        while (target.IsAlive())
        {
            var puff = target.Copy();
            puff.Position = target.Position;
            puff.Rotation = target.Rotation;
            // Switched on expressly, so the target itself may stay hidden as a pattern.
            puff.SetActive(true);
            yield return Wait.Seconds(spawnspeed);
        }
    }
}
