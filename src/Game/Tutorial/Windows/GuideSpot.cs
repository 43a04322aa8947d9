namespace Dusmere.Guide.UI;

using System;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.Game;

/// <summary>
/// Shows the player one thing: all else is dimmed, a hand points at it, and the words keep out of its way. It follows the
/// thing on the screen, whether that is a panel or stands on the map. It is stretched over a whole canvas.
/// </summary>
public sealed class GuideSpot : Component, ILateFrameHook, IInterfaceElement
{
    private const float Air = 10;
    private const float HandLength = 84;

    /// <summary>Beneath a note of the HUD the thing in the light explains itself as ever while the pointer rests on it.</summary>
    private HudHint? hint;
    private bool isExplained;

    public Stencil Shade { get; set; } = null!;

    /// <summary>Lies exactly on what is shown.</summary>
    public SceneObject Spot { get; set; } = null!;

    public SceneObject Hand { get; set; } = null!;

    /// <summary>The words.</summary>
    public SceneObject Panel { get; set; } = null!;

    /// <summary>The name of what is shown, as a script would write it; for things that no step hands over.</summary>
    public string Aim { get; set; } = "";

    /// <summary>The size of what is shown, if it isn't that of its rectangle.</summary>
    public Vector2 Reach { get; set; }

    /// <summary>From its middle to that of the light.</summary>
    public Vector2 Shift { get; set; }

    /// <summary>From there to the middle of the words; without it they stand above or below, towards the middle of the screen.</summary>
    public Vector2 Beside { get; set; }

    /// <summary>Where the hand points, from the middle of the light (0) to its edge (1).</summary>
    public float HandAt { get; set; } = 0.4f;

    public SceneObject? Target { get; set; }

    /// <summary>Of those that look like buttons: a sheet that merely closes on a click is none.</summary>
    public Button? ButtonUnderPointer() => Target.OrNone()?.GetAllBelow<Button>().FindLast(static button =>
        button is { IsUsable: true, Lifts: true, Object.Rect: { } rect }
        && Input.Current.Pointer.State.On(button.Object) is var point
        && point == Vector2.Clamp(point, rect.Min, rect.Max));

    public void OnLateFrame()
    {
        var pixel = Target.IsAlive() ? InputScript.PlaceOf(Target) : null;
        Spot.SetActive(pixel is not null);
        Hand.SetActive(pixel is not null);
        if (pixel is null)
        {
            return;
        }

        // Whole units: what only breathes must not have the whole shade drawn anew.
        var room = Screen.Current.CanvasSize / 2;
        var middle = Vector2.Round((pixel.Value / Screen.Current.PixelsPerUnit) - room + Shift);
        var half = (Reach != Vector2.Zero ? Reach / 2 : (Target!.Rect?.Size ?? Vector2.Zero) / 2) + new Vector2(Air);
        (Shade.HoleCenter, Shade.HoleSize) = (middle, half * 2);
        (Spot.Rect!.AnchoredPosition, Spot.Rect.Size) = (middle, half * 2);

        // The hand comes from the side that the words leave free, if the screen has room for it there.
        float toWords = Beside.Y != 0 ? MathF.Sign(Beside.Y) : middle.Y < 0 ? 1 : -1;
        bool isCrowded = (-toWords * middle.Y) + half.Y + HandLength > room.Y;
        var toHand = new Vector2(middle.X + half.X + HandLength > room.X ? -1 : 1, isCrowded ? toWords : -toWords);
        Hand.Rect!.AnchoredPosition = middle + (toHand * new Vector2(half.X * HandAt, half.Y - Air));
        Hand.LocalScale = new Vector3(toHand.X, -toHand.Y, 1);

        var words = Panel.Rect!.Size / 2;
        var way = Beside != Vector2.Zero ? Beside : new Vector2(0, toWords * (half.Y + words.Y + (isCrowded ? HandLength : Air)));
        var limit = room - words - new Vector2(Air);
        Panel.Rect.AnchoredPosition = Vector2.Clamp(middle + way, -limit, limit);
        Explain();
    }

    protected override void OnStarted()
    {
        Target ??= Aim.Length > 0 ? InputScript.Find(Aim) : null;
        hint = Object.GetAbove<Window>() is null ? Target?.GetBelow<HudHint>() : null;
        OnLateFrame();
    }

    private void Explain()
    {
        var point = Input.Current.Pointer.State.On(Spot);
        if (hint.OrNone() is { } asked && isExplained != (point == Vector2.Clamp(point, Spot.Rect!.Min, Spot.Rect.Max)))
        {
            isExplained = !isExplained;
            (isExplained ? (Action)asked.ShowDescription : asked.CloseDescription)();
        }
    }
}
