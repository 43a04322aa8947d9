namespace Dusmere.Utils;

using System.Numerics;
using Dusmere.Engine;

/// <summary>
/// Tells the other components of a scene object, by calls of their public methods, what the pointer does with it: OnClick,
/// OnTouch, OnDragStart, OnDraging, OnDragEnd. A later press far from the object picks it up, until the pointer is back on it.
/// </summary>
public sealed class TouchEvent : Component, IPointerDown, IPointerOver, IFrameHook, IFixedStepHook
{
    private const float ClickTime = 0.3f;
    private const float DragWay = 3;

    private Vector2 MouseDownPos;
    private float? timeDown;
    private bool isDraging;

    private static Pointer Pointer => Input.Current.Pointer;

    public void OnPointerDown(PointerEvent pointer) => (timeDown, MouseDownPos) = (Time.Now, pointer.Position);

    public void OnPointerOver(PointerEvent pointer)
    {
        if (isDraging)
        {
            isDraging = false;
            Object.Send("OnDragEnd");
        }
        else if (Time.Now - timeDown < ClickTime)
        {
            Object.Send("OnClick");
        }
    }

    // Not every frame has a fixed step, and a press lasts for one frame only.
    public void OnFrame()
    {
        if (Pointer.WentDown && Time.Now - timeDown > ClickTime)
        {
            bool isPickedUp = Vector2.Distance(Pointer.Position, MouseDownPos) > DragWay;
            isDraging |= isPickedUp;
            Object.Send(isPickedUp ? "OnDragStart" : "OnTouch");
        }
    }

    public void OnFixedStep()
    {
        if (isDraging)
        {
            Object.Send("OnDraging");
        }
    }
}
