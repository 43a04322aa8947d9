/*
 * Reads the target's position once at start and glides there, so a target that moves later is not
 * followed; without a target nothing happens.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Glides once to another object's place.</summary>
public sealed class MoveTo : Component
{
    public SceneObject? targetPos { get; set; }

    public float movetime { get; set; } = 1;

    protected override void OnStarted()
    {
        if (targetPos is not null)
        {
            Object.MoveTo(targetPos.Position, movetime);
        }
    }
}
