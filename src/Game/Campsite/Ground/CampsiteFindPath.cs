/*
 * Checks each frame for a new press on the scene, hands it to the node or building that was hit,
 * and lets a splash appear there. CampsiteManager switches this component on and off, and its
 * TakesTaps reads the same switch, so buildings stop answering along with the ground.
 */
namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;

/// <summary>Turns taps on the ground into walks and visits, with a small splash where the finger was.</summary>
public sealed class CampsiteFindPath : Component, IFrameHook
{
    public void OnFrame()
    {
        var input = Input.Current;
        var pointer = input.Pointer;
        if (!pointer.WentDown || input.IsSecondaryHeld || pointer.PressedInterface || pointer.Over is not { } hit)
        {
            return;
        }

        // A hit on a node's child counts for the node. All three are asked, since none rules out
        // the others.
        hit.Parent?.Get<CampsiteNode>()?.OnClick();
        hit.Get<CampsiteNode>()?.OnClick();
        hit.Get<CampsiteBuild>()?.OnClick();
        ShowSplash(hit, pointer.Position);
    }

    private static void ShowSplash(SceneObject hit, Vector2 point)
    {
        // The object's name alone decides between water, ground and no splash.
        bool isWater = hit.Name == "WaterPlane";
        bool isGround = hit.Name.Contains("CampsiteBoxCollider", StringComparison.Ordinal)
            || hit.Name.Contains("Node", StringComparison.Ordinal)
            || hit.Name.Contains("Camp_platform", StringComparison.Ordinal);
        if (!isWater && !isGround)
        {
            return;
        }

        // The ground is the plane at height 0.
        if (Camera.Main is { } camera && camera.ScreenRay(point) is var ray && ray.HitPlane(Vector3.Zero, Vector3.UnitY) is { } distance)
        {
            string effect = isWater ? "FXprefabs/EffectsTapWaterSurface" : "FXprefabs/UIEffects/EffectsTapCampsiteGround";
            Templates.Current.FindLater(effect, template =>
            {
                // The template may come later or not at all; the splash still lands where the ray
                // of the tap met the ground.
                if (template?.Copy() is { } splash)
                {
                    splash.Position = ray.At(distance);
                    splash.Destroy(isWater ? 1.3f : 2);
                }
            });
        }
    }
}
