namespace Dusmere.Simulator;

using System;
using System.Numerics;
using Dusmere.Engine;

/// <summary>A hand on the mouse. It waits until a thing stands still and lies free, and presses only what a player could press.</summary>
internal sealed class Mouse(HeadlessHost host)
{
    private const int Patience = 60;
    private const int DragFrames = 5;
    private const float SamePlace = 30;
    private const double DoubleClickTime = 0.35;

    /// <summary>Where a thing is tried, in halves of its size from its middle.</summary>
    private static readonly Vector2[] Spots = [new(0, 0), new(0.7f, 0), new(-0.7f, 0), new(0, 0.7f), new(0, -0.7f)];

    private (Vector2 Place, double Time) lastClick;

    /// <summary>Asked at each press that is an answer: whether the finger comes down a second time.</summary>
    public Func<bool> Stutters { get; set; } = static () => false;

    public static SceneObject? Find(string path) => InputScript.Find(path);

    /// <summary>A point of the screen at which the pointer meets the thing; none while it is hidden, covered or out of use.</summary>
    public static Vector2? FreePlaceOf(SceneObject? thing)
    {
        if (thing is not { IsActive: true } || thing.Get<Control>() is { IsUsable: false } || InputScript.PlaceOf(thing) is not { } middle)
        {
            return null;
        }

        var half = (thing.Rect?.Size ?? Vector2.Zero) / 2 * Screen.Current.PixelsPerUnit;
        foreach (var spot in Spots)
        {
            var place = middle + (spot * half);
            if (place is { X: > 0, Y: > 0 } && place.X < Screen.Current.Width && place.Y < Screen.Current.Height
                && Picking.Current.Find(place).Object is { } hit && (InputScript.IsWithin(hit, thing) || hit == thing.Parent))
            {
                return place;
            }
        }

        return null;
    }

    public void Wait(double seconds) => host.Run(seconds);

    public void Until(Func<bool> isThere, string what)
    {
        for (int frames = 0; !isThere(); frames++)
        {
            if (frames > Patience * Host.FrameRate)
            {
                throw new ScreenFault($"waited in vain for {what}");
            }

            host.Frame();
        }
    }

    public void Tap(string path) => Click(Reach(() => Find(path), path));

    public void Tap(SceneObject thing) => Click(Reach(() => thing, thing.FullPath));

    /// <summary>A tap that gives an answer; a hasty hand makes it a double click.</summary>
    public void Press(string path)
    {
        var place = Reach(() => Find(path), path);
        Click(place);
        if (Stutters())
        {
            Wait(0.08);
            Strike(place);
        }
    }

    public void Click(Vector2 place)
    {
        // So soon at the same place it would be the second half of a double click.
        if (Vector2.Distance(place, lastClick.Place) < SamePlace)
        {
            Wait(lastClick.Time + DoubleClickTime - host.Loop.Clock.UnscaledNow);
        }

        Strike(place);
    }

    /// <summary>Rests on a thing, as a player who wants to read it.</summary>
    public void Point(string path)
    {
        Input.Current.MovePointer(Reach(() => Find(path), path));
        Frames(3);
    }

    public void Drag(string path, Vector2 way)
    {
        var from = Reach(() => Find(path), path);
        Input.Current.MovePointer(from);
        Input.Current.PressPointer();
        for (int step = 1; step <= DragFrames; step++)
        {
            Frames(1);
            Input.Current.MovePointer(from + (way * step / DragFrames));
        }

        Frames(1);
        Input.Current.ReleasePointer();
        Frames(2);
    }

    public void Escape() => host.Play("key Escape");

    public void Monkey(double seconds, int seed) => host.Play(FormattableString.Invariant($"monkey {seconds} {seed}"));

    /// <summary>Moves the pointer off everything, and lets what is under way arrive.</summary>
    public void Park()
    {
        Input.Current.MovePointer(Vector2.One);
        Wait(1);
    }

    private Vector2 Reach(Func<SceneObject?> find, string name)
    {
        Vector2? before = null;
        Until(
            () =>
            {
                var thing = find();
                (var last, before) = (before, FreePlaceOf(thing));
                if (before is null && thing?.GetAbove<ScrollView>() is { } list)
                {
                    ScrollTo(thing, list);
                }

                return before is { } now && last is { } then && Vector2.Distance(now, then) < 1;
            },
            $"{name} to be in reach");
        return before!.Value;
    }

    private void ScrollTo(SceneObject thing, ScrollView list)
    {
        if (FreePlaceOf(list.Object) is { } middle && InputScript.PlaceOf(thing) is { } place)
        {
            Input.Current.MovePointer(middle);
            Input.Current.TurnWheel(float.Sign(list.Vertical ? place.Y - middle.Y : middle.X - place.X));
            Frames(4);
        }
    }

    private void Strike(Vector2 place)
    {
        Input.Current.MovePointer(place);
        Input.Current.PressPointer();
        Frames(2);
        Input.Current.ReleasePointer();
        Frames(2);
        lastClick = (place, host.Loop.Clock.UnscaledNow);
    }

    private void Frames(int count) => Wait((double)count / Host.FrameRate);
}
