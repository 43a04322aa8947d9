namespace Dusmere.Engine;

using System;
using System.Collections.Generic;

/// <summary>
/// Starts and ends the tweens that templates have put on an object: those with an id, or all when none is given;
/// with <c>below</c> also those of everything under it, hidden objects included, in the order of the tree.
/// </summary>
public static class TweenAnimations
{
    public static void PlayAnimations(this SceneObject target, string? id = null, bool below = false) =>
        ForEach(target, id, below, static a => a.Play());

    public static void PauseAnimations(this SceneObject target, string? id = null, bool below = false) =>
        ForEach(target, id, below, static a => a.Pause());

    public static void RestartAnimations(this SceneObject target, string? id = null, bool below = false) =>
        ForEach(target, id, below, static a => a.Restart());

    public static void StopAnimations(this SceneObject target, string? id = null, bool below = false) =>
        ForEach(target, id, below, static a => a.Stop());

    /// <summary>Brings those that are under way to their ends at once, with their completion calls.</summary>
    public static void CompleteAnimations(this SceneObject target, string? id = null, bool below = false) =>
        ForEach(target, id, below, static a => a.Complete());

    private static void ForEach(SceneObject target, string? id, bool below, Action<TweenAnimation> act)
    {
        foreach (var animation in Collect(target, below))
        {
            if ((id is null || animation.Id == id) && !animation.IsDestroyed)
            {
                act(animation);
            }
        }
    }

    private static List<TweenAnimation> Collect(SceneObject target, bool below)
    {
        if (below)
        {
            return target.GetAllBelow<TweenAnimation>(includeHidden: true);
        }

        var own = new List<TweenAnimation>();
        foreach (var component in target.Components)
        {
            if (component is TweenAnimation animation)
            {
                own.Add(animation);
            }
        }

        return own;
    }
}
