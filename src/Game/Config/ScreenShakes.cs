namespace Dusmere.Game;

using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>How hard a hit feels depends on the hero's level: the tables say which floating numbers shake the camera.</summary>
public static class ScreenShakes
{
    /// <summary>The shakes of a floating text such as "-12". A text that is no number, or a zone that makes no sense, has none.</summary>
    public static IEnumerable<ShockScreenParameter> For(int heroLevel, string floatingText)
    {
        // Nothing lies above or below "not a number".
        float damage = -floatingText.ToFloat(float.NaN);
        foreach (string zone in ConfigureManager.Instance.GetShockScreenCurve(heroLevel) ?? [])
        {
            if (zone.Split(':') is [var low, var high, var id] && low.ToFloat(float.NaN) < damage && damage < high.ToFloat(float.NaN)
                && ConfigureManager.Instance.GetShockScreenParameter(id.ToInt()) is { } shake)
            {
                yield return shake;
            }
        }
    }

    /// <summary>Shakes of one text add up, and so do those of blows that follow closely.</summary>
    public static void Shake(SceneObject camera, int heroLevel, string floatingText)
    {
        foreach (var shake in For(heroLevel, floatingText))
        {
            camera.ShakePosition(
                new Vector3(0, shake.Strength, shake.Strength), shake.Duration, shake.Vibrato, shake.Random, shake.Snap == 1);
        }
    }
}
