namespace Dusmere.Engine;

using System;
using System.Collections.Generic;

/// <summary>Shows what a click would meet: the cursor changes, and the object lifts a little, whatever else moves it.</summary>
public sealed class Hover
{
    private const float LiftTime = 0.09f;

    /// <summary>How much a small thing grows, as a part of its size.</summary>
    private const float MostGrowth = 0.06f;

    /// <summary>Interface units that a large one grows by.</summary>
    private const float LargeGrowth = 10;

    /// <summary>What covers this much of its canvas is the backdrop of a window: a click on it is a click beside something.</summary>
    private const float BackdropPart = 0.8f;

    /// <summary>The objects that are up, or on their way; how far, from 0 to 1.</summary>
    private readonly List<(SceneObject Object, float Height)> lifted = [];

    public CursorShape Cursor { get; private set; }

    internal void Follow(SceneObject? over, bool isPressed, float seconds)
    {
        (var target, Cursor) = Find(over);

        // A press puts it down again.
        target = isPressed ? null : target;
        bool isKnown = false;
        for (int i = lifted.Count - 1; i >= 0; i--)
        {
            (var thing, float height) = lifted[i];
            isKnown |= thing == target;
            height = thing.IsActive ? Math.Clamp(height + ((thing == target ? seconds : -seconds) / LiftTime), 0, 1) : 0;
            thing.Lift = 1 + (GrowthOf(thing) * height * (2 - height));
            lifted[i] = (thing, height);
            if (height == 0 && thing != target)
            {
                lifted.RemoveAt(i);
            }
        }

        if (target is not null && !isKnown)
        {
            lifted.Add((target, 0));
        }
    }

    /// <summary>The nearest object upward that has a say decides, as it does for clicks.</summary>
    private static (SceneObject? Lifted, CursorShape Cursor) Find(SceneObject? over)
    {
        for (var at = over; at is not null; at = at.Parent)
        {
            (bool takesClicks, bool hasSay, bool answersItself) = (false, false, false);
            for (int i = 0; i < at.Components.Count; i++)
            {
                var part = at.Components[i];
                if (part is IClickable { CanBeClicked: true } clickable && part.IsOn)
                {
                    return IsBackdrop(at) ? default : (clickable.Lifts ? FaceOf(at) : null, clickable.Cursor);
                }

                hasSay |= part is IClickable;
                takesClicks |= part is IPointerClick && part.IsOn;
                answersItself |= part is IPointerEnter && part.IsOn;
            }

            if (takesClicks)
            {
                return hasSay || IsBackdrop(at) ? default : (answersItself ? null : FaceOf(at), CursorShape.Hand);
            }
        }

        return default;
    }

    /// <summary>An unseen sheet that only takes the pointer stands for the object that it lies on.</summary>
    private static SceneObject FaceOf(SceneObject target) =>
        target is { ChildCount: 0, Parent: { } parent } && target.Get<Image>() is { Color.A: 0 } && !IsBackdrop(parent) ? parent : target;

    private static bool IsBackdrop(SceneObject target) =>
        target.Rect is { } own && target.GetAbove<Canvas>() is { IsInWorld: false, Object.Rect: { } whole }
        && own.Width >= whole.Width * BackdropPart && own.Height >= whole.Height * BackdropPart;

    private static float GrowthOf(SceneObject target) =>
        target.Rect is { } rect ? MathF.Min(MostGrowth, LargeGrowth / MathF.Max(1, MathF.Max(rect.Width, rect.Height))) : MostGrowth;
}
