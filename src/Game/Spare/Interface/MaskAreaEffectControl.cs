/*
 * Compares effects with two marks in the viewport of the canvas's camera, frame by frame, and
 * activates those whose x lies between the marks, ends included. Height plays no part.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>Hides effects that leave a band of the screen: masks do not clip them.</summary>
public sealed class MaskAreaEffectControl : Component, IFrameHook, IInterfaceElement
{
    public SceneObject? MaskAreaMinPos { get; set; }

    public SceneObject? MaskAreaMaxPos { get; set; }

    public List<SceneObject> EffectList { get; set; } = [];

    public void OnFrame()
    {
        // Without a camera or a mark, the effects keep the state they had.
        if (Object.GetAbove<Canvas>()?.DrawnBy is not { } camera || MaskAreaMinPos is null || MaskAreaMaxPos is null)
        {
            return;
        }

        float min = camera.WorldToViewport(MaskAreaMinPos.Position).X;
        float max = camera.WorldToViewport(MaskAreaMaxPos.Position).X;
        foreach (var effect in EffectList)
        {
            // Destroyed effects may stay in the list; they are passed over.
            if (effect.IsAlive())
            {
                float x = camera.WorldToViewport(effect.Position).X;
                effect.SetActive(min <= x && x <= max);
            }
        }
    }
}
