/*
 * Collects the placement words written for one object and applies them to the live object
 * together. Set reads each word into fields, and Apply later works out place and size from all of
 * them, so the order of the words matters only where two write the same field, as "size" and
 * "width" do. Anchors, margins, size and pivot count only when Apply is asked for a rectangle;
 * place, scale and turn count either way.
 */
namespace Dusmere.Engine;

using System;
using System.Numerics;

/// <summary>Where an object of a template stands: a rectangle by anchor words, place, size and margin, or a place in space.</summary>
internal sealed class TemplatePlacement
{
    /// <summary>
    /// Must agree with the cases in Set: a word that stood only here would be accepted, yet do
    /// nothing but set NeedsRect.
    /// </summary>
    private static readonly string[] Words = ["anchor", "pos", "size", "width", "height", "margin", "pivot", "scale", "turn"];

    private Vector2 anchorMin = new(0.5f);
    private Vector2 anchorMax = new(0.5f);
    /// <summary>
    /// Null until written, so that the pivot can follow the anchors, even if those are set later.
    /// </summary>
    private Vector2? pivot;
    private Vector2 size = new(100);
    private Edges margin;
    private Vector3 position;
    private Vector3? scale;
    private Vector3? turn;
    private bool hasWidth;
    private bool hasHeight;

    /// <summary>Whether anything but a place in space was written, which only interface objects have.</summary>
    public bool NeedsRect { get; private set; }

    /// <summary>Sizes that are written nowhere: pictures and texts take their own there.</summary>
    public (bool Width, bool Height) IsOpen => (!hasWidth && anchorMin.X == anchorMax.X, !hasHeight && anchorMin.Y == anchorMax.Y);

    /// <summary>
    /// Unless written, the pivot lies midway between the anchors: (0, 1) for "top-left", so the
    /// rectangle's own corner sits at the anchor, and 0.5 on a stretched axis.
    /// </summary>
    private Vector2 Pivot => pivot ?? (anchorMin + anchorMax) / 2;

    public static bool Knows(string attribute) => Array.IndexOf(Words, attribute) >= 0;

    public void Set(string attribute, string text)
    {
        switch (attribute)
        {
            case "anchor":
                SetAnchor(text);
                break;
            case "pos":
                // A single number is refused before reading. The case returns instead of breaking,
                // as "scale" and "turn" do, because a place alone asks for no rectangle.
                position = ValueForms.ReadVector3(text.Contains(' ', StringComparison.Ordinal)
                    ? text
                    : throw new FormatException($"\"{text}\" must be two or three numbers."));
                return;
            case "size":
                size = ValueForms.ReadVector2(text);
                // Set only after the text was read, so a bad size leaves the axes open.
                hasWidth = hasHeight = true;
                break;
            case "width":
                size.X = ValueForms.ReadVector2(text).X;
                hasWidth = true;
                break;
            case "height":
                size.Y = ValueForms.ReadVector2(text).X;
                hasHeight = true;
                break;
            case "margin":
                margin = Edges.Parse(text);
                break;
            case "pivot":
                pivot = ValueForms.ReadVector2(text);
                break;
            case "scale":
                scale = ReadScale(text);
                return;
            case "turn":
                // A single number turns in the plane, as on paper.
                turn = text.Contains(' ', StringComparison.Ordinal)
                    ? ValueForms.ReadVector3(text)
                    : new Vector3(0, 0, ValueForms.ReadVector2(text).X);
                return;
        }

        NeedsRect = true;
    }

    public void Apply(SceneObject target, bool asRect)
    {
        if (asRect)
        {
            var rect = target.GetOrAddRect();
            // For Y the low margin is the bottom and the high one the top, since anchor 1 is the
            // top. In Along, a stretched axis with margins 10 and 30 and pivot 0.5 gets size -40,
            // which the margins take off the stretch, and position 10 - 40 * 0.5 = -10; a written
            // size is not used there. With both anchors at 1 the size stays as it is, and a high
            // margin of 20 gives position -20.
            var pivot = Pivot;
            (float width, float x) = Along(anchorMin.X, anchorMax.X, size.X, position.X, pivot.X, margin.Left, margin.Right);
            (float height, float y) = Along(anchorMin.Y, anchorMax.Y, size.Y, position.Y, pivot.Y, margin.Bottom, margin.Top);
            rect.Place(anchorMin, anchorMax, pivot, new Vector2(x, y), new Vector2(width, height));
            // Place receives only X and Y, so depth is added afterwards; a depth of 0 leaves the
            // object's own Z alone.
            if (position.Z != 0)
            {
                target.LocalPosition = target.LocalPosition with { Z = position.Z };
            }
        }
        else
        {
            target.LocalPosition = position;
        }

        // Scale and turn are written only if the template gave them; otherwise the object keeps
        // its own.
        if (scale is { } factor)
        {
            target.LocalScale = factor;
        }

        if (turn is { } degrees)
        {
            target.LocalAngles = degrees;
        }
    }

    private static Vector3 ReadScale(string text)
    {
        var read = ValueForms.ReadVector3(text);
        // Two numbers scale the plane and keep depth at 1: "2 3" becomes (2, 3, 1).
        return text.Trim().Split(' ', StringSplitOptions.RemoveEmptyEntries).Length == 2 ? read with { Z = 1 } : read;
    }

    /// <summary>
    /// Size and place along one axis. Where the rectangle is stretched the margins say both, else they keep it off the side it is
    /// anchored to.
    /// </summary>
    private static (float Size, float Position) Along(
        float anchorLow, float anchorHigh, float size, float position, float pivot, float low, float high) =>
        anchorLow != anchorHigh
            ? (-low - high, position + low - ((low + high) * pivot))
            : (size, position + (low * (1 - anchorLow)) - (high * anchorLow));

    private void SetAnchor(string text)
    {
        // A leading digit or dot means numbers: four give the low and the high corner, otherwise
        // the first two serve for both. Empty text or a leading minus goes on to the words and is
        // refused there.
        if (text.Length > 0 && (char.IsAsciiDigit(text[0]) || text[0] == '.'))
        {
            Span<float> parts = stackalloc float[4];
            int count = Edges.ReadNumbers(text, parts);
            anchorMin = new Vector2(parts[0], parts[1]);
            anchorMax = count == 4 ? new Vector2(parts[2], parts[3]) : anchorMin;
            return;
        }

        // Starts from the center, and each word then changes only its own axis: "top-wide" gives X
        // from 0 to 1 and Y at 1. Later words win, so "stretch-left" is at the left and full
        // height, while "left-stretch" fills both axes.
        anchorMin = anchorMax = new Vector2(0.5f);
        foreach (string word in text.Split('-'))
        {
            switch (word)
            {
                case "left":
                    anchorMin.X = anchorMax.X = 0;
                    break;
                case "right":
                    anchorMin.X = anchorMax.X = 1;
                    break;
                case "top":
                    anchorMin.Y = anchorMax.Y = 1;
                    break;
                case "bottom":
                    anchorMin.Y = anchorMax.Y = 0;
                    break;
                case "wide":
                    (anchorMin.X, anchorMax.X) = (0, 1);
                    break;
                case "high":
                    (anchorMin.Y, anchorMax.Y) = (0, 1);
                    break;
                case "stretch":
                    (anchorMin, anchorMax) = (Vector2.Zero, Vector2.One);
                    break;
                case "center":
                    // Changes nothing, as the center is where the loop starts; "center-left"
                    // equals "left".
                    break;
                default:
                    throw new FormatException(
                        $"\"{text}\" is no anchor: join left, right, top, bottom, center, wide, high or stretch with \"-\".");
            }
        }
    }
}
