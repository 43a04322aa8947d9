namespace Dusmere.Game;

using System.Linq;
using Dusmere.Engine;

public static class AnimtorExtern
{
    /// <summary>The length of a clip in seconds; 0 when there is none of exactly that name.</summary>
    public static float GetClipLength(this Animator? animator, string clip) =>
        animator.IsAlive() ? animator.Clips.FirstOrDefault(known => known.Name == clip)?.Length ?? 0 : 0;

    /// <summary>The calls of a clip's marked moments, in one text.</summary>
    public static string GetClipEventsInfo(this Animator? animator, string clip)
    {
        if (!animator.IsAlive() || string.IsNullOrEmpty(clip) || animator.Clips.Count == 0)
        {
            return "Empty";
        }

        var calls = animator.Clips.Where(known => known.Name == clip).SelectMany(known => known.Events).Select(mark => mark.Call);
        return "events: " + string.Concat(calls);
    }
}
