/*
 * Starts a two-second tween on its own object at a key press, eased by a curve looked up by name.
 * BeginAt runs first each time, so a repeated press starts from the same place and size.
 */
namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>Shows two named curves at work: Q moves its object across the screen, W lets it grow.</summary>
public sealed class TestAnimationCurve : Component, IFrameHook
{
    private const float Seconds = 2;

    public string MoveCurveName { get; set; } = "";

    public string ScaleCurveName { get; set; } = "";

    public void OnFrame()
    {
        if (DeveloperTools.Instance.WentDown(Key.Q))
        {
            BeginAt(new Vector3(-300, -200, 0));
            Object.AnchoredMoveTo(new Vector2(300, 200), Seconds).SetEase(AnimationCurveManager.Instance?.GetAnimationCurve(MoveCurveName));
        }

        if (DeveloperTools.Instance.WentDown(Key.W))
        {
            BeginAt(Vector3.Zero);
            Object.ScaleTo(new Vector3(3, 3, 1), Seconds).SetEase(AnimationCurveManager.Instance?.GetAnimationCurve(ScaleCurveName));
        }
    }

    private void BeginAt(Vector3 place)
    {
        // Stopped before the reset, or a tween still running would write over the new place and
        // scale.
        Object.StopTweens();
        (Object.LocalPosition, Object.LocalScale) = (place, Vector3.One);
    }
}
