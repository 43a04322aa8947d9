/*
 * Turns a row index into a share of the list from 0 to 1 and sets the scroll position to it,
 * provided the list scrolls in that one direction only; otherwise it logs an error and leaves the
 * list alone. Two small components follow, one that gates drags and one that sets a bar's starting
 * value.
 */
namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>Scrolls lists so that one of their rows comes into view.</summary>
public static class ScrollRectExtensions
{
    public static void AutoFocusHorizontal(this ScrollView scrollRect, int index)
    {
        if (Place(scrollRect, index) is not { } place)
        {
            return;
        }

        if (!scrollRect.Horizontal || scrollRect.Vertical)
        {
            Debug.LogError("scrollRect is not a horizontal scroll");
            return;
        }

        scrollRect.AutoFocusHorizontal(place);
    }

    /// <summary>
    /// Takes a share, not a row, and does not check the direction. The argument's type picks the
    /// overload: 1 means the second row, 1f the far end.
    /// </summary>
    public static void AutoFocusHorizontal(this ScrollView scrollRect, float value) => scrollRect.HorizontalPart = Math.Clamp(value, 0, 1);

    public static void AutoFocusVertical(this ScrollView scrollRect, int index)
    {
        if (Place(scrollRect, index) is not { } place)
        {
            return;
        }

        if (!scrollRect.Vertical || scrollRect.Horizontal)
        {
            Debug.LogError("scrollRect is not a vertical scroll");
            return;
        }

        scrollRect.AutoFocusVertical(place);
    }

    public static void AutoFocusVertical(this ScrollView scrollRect, float value) => scrollRect.VerticalPart = Math.Clamp(value, 0, 1);

    /// <summary>The row's place in the list; in the second half it is its end that counts.</summary>
    private static float? Place(ScrollView scrollRect, int index)
    {
        int count = scrollRect.Content?.ChildCount ?? 0;
        if (index < 0 || index >= count)
        {
            Debug.LogError("index out of range");
            return null;
        }

        // Of 10 rows, row 5 gives 0.5, row 6 gives 0.7 and row 9 gives 1, so both ends can be
        // reached. The cast comes before the division, which would otherwise drop the fraction.
        return (float)(count * 0.5 < index ? index + 1 : index) / count;
    }
}

/// <summary>A list whose dragging can be switched off.</summary>
public sealed class DragableScrollRect : ScrollView, IBeginDrag, IDrag, IEndDrag
{
    public bool isUseBase { get; set; } = true;

    /// <summary>
    /// Stands in for the list's own handler only when called through the interface. A direct call
    /// to `OnBeginDrag`, as in `EventTriggerListener.Bind`, goes past the switch.
    /// </summary>
    void IBeginDrag.OnBeginDrag(PointerEvent pointer)
    {
        if (isUseBase)
        {
            OnBeginDrag(pointer);
        }
    }

    void IDrag.OnDrag(PointerEvent pointer)
    {
        if (isUseBase)
        {
            OnDrag(pointer);
        }
    }

    void IEndDrag.OnEndDrag(PointerEvent pointer)
    {
        if (isUseBase)
        {
            OnEndDrag(pointer);
        }
    }
}

/// <summary>Puts a list's bar to the top when it is first shown.</summary>
public sealed class ScrollBarFix : Component, IInterfaceElement
{
    protected override void OnStarted()
    {
        if (Get<Slider>() is { } bar)
        {
            bar.Value = 1;
        }
    }
}
