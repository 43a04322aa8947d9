/*
 * Dissolves a picture into view by running one number of its own material from 0 to 1, then
 * restores the earlier material.
 */
namespace Dusmere.Game;

using System;
using Dusmere.Engine;

public static class Scraps
{
    /// <summary>Lets a picture come together out of scraps of paper.</summary>
    public static void AppearFromScraps(this Visual visual, float time, Action? whenDone = null)
    {
        var rest = visual.Material;
        var material = visual.OwnMaterial.SetNumber(Material.DissolveIntensity, 0);
        material.NumberTo(Material.DissolveIntensity, 1, time)
            .SetEase(Ease.Linear)
            .SetTarget(visual)
            .OnComplete(() =>
            {
                // If the picture already wore its own material, rest is that same object, and null
                // is set instead.
                visual.Material = rest == material ? null : rest;
                whenDone?.Invoke();
            });
    }
}
