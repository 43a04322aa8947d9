/*
 * Multiplies the clip's length by its unplayed share: 2 seconds at 0.25 leave 1.5, and past the
 * end 0.
 */
namespace Dusmere.Game;

using System;

public sealed partial class RoleAnimator
{
    public float GetCurrentClipTimeLeft() => anim.Length * MathF.Max(0, 1 - anim.NormalizedTime);
}
