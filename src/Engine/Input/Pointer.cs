namespace Dusmere.Engine;

using System;
using System.Numerics;

/// <summary>
/// The one pointer: finds what lies under it and tells the handlers. The topmost interface element wins, then the topmost
/// touch area of the scene. Press, drag and release stay with the object that was pressed.
/// </summary>
public sealed class Pointer
{
    /// <summary>Way, as a part of the screen's height, after which a press becomes a drag.</summary>
    private const float DragThreshold = 0.0125f;

    /// <summary>Seconds within which a press at the same place belongs to the click before it.</summary>
    private const float DoubleClickTime = 0.3f;

    private readonly GameLoop loop;
    private readonly PointerEvent state = new();
    private SceneObject? over;
    private SceneObject? clickTarget;
    private SceneObject? selected;
    private (Vector2 Place, double Until) spentClick;

    internal Pointer(GameLoop loop) => this.loop = loop;

    public Vector2 Position => state.Position;

    /// <summary>Pixels moved in this frame.</summary>
    public Vector2 FrameDelta { get; private set; }

    public bool IsPressed { get; private set; }

    public bool WentDown { get; private set; }

    public bool WentUp { get; private set; }

    /// <summary>The topmost object under the pointer, or none.</summary>
    public SceneObject? Over => over.OrNone();

    /// <summary>Whether an interface element lies under the pointer: then a press is not for the scene.</summary>
    public bool IsOverInterface { get; private set; }

    /// <summary>Whether the last press was on an interface element, also when that is gone by now.</summary>
    public bool PressedInterface { get; private set; }

    /// <summary>The object last pressed that can be selected: the one to type into.</summary>
    public SceneObject? Selected => selected.OrNone();

    public PointerEvent State => state;

    public Hover Hover { get; } = new();

    public void Select(SceneObject? target)
    {
        if (target == selected)
        {
            return;
        }

        var old = selected;
        selected = target;
        Tell<IDeselect>(old, static (handler, _) => handler.OnDeselect());
        Tell<ISelect>(target, static (handler, _) => handler.OnSelect());
    }

    /// <summary>
    /// The click of this frame has changed what lies under the pointer. Should it turn out to be a double click, its second
    /// half is dropped: it was not meant for what is there now.
    /// </summary>
    public void SpendClick()
    {
        if (WentUp)
        {
            spentClick = (Position, loop.Clock.UnscaledNow + DoubleClickTime);
        }
    }

    internal void BeginFrame()
    {
        WentDown = false;
        WentUp = false;
        FrameDelta = Vector2.Zero;
    }

    internal void Move(Vector2 point)
    {
        state.Delta = point - state.Position;
        FrameDelta += state.Delta;
        state.Position = point;
        Look();
        var dragged = state.Dragged.OrNone();
        if (!IsPressed || dragged is null)
        {
            return;
        }

        if (!state.IsDragging)
        {
            float way = Vector2.Distance(point, state.PressPosition);
            if (state.HasDragThreshold && way < DragThreshold * Screen.Current.Height)
            {
                return;
            }

            state.IsDragging = true;
            if (state.Pressed != dragged)
            {
                // The drag is somebody else's: the object pressed is let go without a click.
                Tell<IPointerUp>(state.Pressed, static (handler, pointer) => handler.OnPointerUp(pointer));
                state.Pressed = null;
                clickTarget = null;
            }

            Tell<IBeginDrag>(dragged, static (handler, pointer) => handler.OnBeginDrag(pointer));
        }

        Tell<IDrag>(dragged, static (handler, pointer) => handler.OnDrag(pointer));
    }

    internal void Press()
    {
        bool isSpent = loop.Clock.UnscaledNow < spentClick.Until
            && Vector2.Distance(Position, spentClick.Place) < DragThreshold * Screen.Current.Height;
        if (IsPressed || isSpent)
        {
            return;
        }

        // After a press elsewhere, one at the old place is no second half any more.
        spentClick = default;
        IsPressed = true;
        WentDown = true;
        Look();
        PressedInterface = IsOverInterface;
        state.PressPosition = state.Position;
        state.Delta = Vector2.Zero;
        state.IsDragging = false;
        state.HasDragThreshold = true;
        var target = Over;
        clickTarget = HandlerOf<IPointerClick>(target);
        state.Pressed = HandlerOf<IPointerDown>(target) ?? HandlerOf<IPointerUp>(target) ?? clickTarget ?? target;
        state.Dragged = HandlerOf<IDrag>(target);
        Select(HandlerOf<ISelect>(target));
        Tell<IPointerDown>(state.Pressed, static (handler, pointer) => handler.OnPointerDown(pointer));
        Tell<IPotentialDrag>(HandlerOf<IPotentialDrag>(target), static (handler, pointer) => handler.OnPotentialDrag(pointer));
    }

    internal void Release(bool isClick = true)
    {
        if (!IsPressed)
        {
            return;
        }

        IsPressed = false;
        WentUp = true;
        state.IsCancelled = !isClick;
        Look();
        var click = isClick ? clickTarget.OrNone() : null;
        Tell<IPointerUp>(state.Pressed, static (handler, pointer) => handler.OnPointerUp(pointer));
        if (click is not null && HandlerOf<IPointerClick>(Over) == click)
        {
            Tell<IPointerClick>(click, static (handler, pointer) => handler.OnPointerClick(pointer));
        }

        if (state.IsDragging)
        {
            Tell<IEndDrag>(state.Dragged, static (handler, pointer) => handler.OnEndDrag(pointer));
        }

        state.IsDragging = false;
        state.Pressed = null;
        state.Dragged = null;
        clickTarget = null;
    }

    internal void Turn(float turns)
    {
        Look();
        state.Wheel = turns;
        Tell<IPointerWheel>(HandlerOf<IPointerWheel>(Over), static (handler, pointer) => handler.OnPointerWheel(pointer));
    }

    /// <summary>Things move under a pointer that rests, so it looks anew in every frame.</summary>
    internal void Frame()
    {
        Look();
        Hover.Follow(state.IsDragging ? state.Dragged.OrNone() : Over, IsPressed, loop.Clock.UnscaledDelta);
        if (over.IsAlive())
        {
            TellUpward<IPointerOver>(over, null, static (handler, pointer) => handler.OnPointerOver(pointer));
        }

        if (IsPressed)
        {
            Tell<IPointerHold>(state.Pressed, static (handler, pointer) => handler.OnPointerHold(pointer));
        }

        if (selected is not null)
        {
            if (selected.IsAlive() && selected.IsActive)
            {
                Tell<ISelectedFrame>(selected, static (handler, _) => handler.OnSelectedFrame());
            }
            else
            {
                Select(null);
            }
        }
    }

    /// <summary>The nearest object upward that handles one kind of event.</summary>
    private static SceneObject? HandlerOf<T>(SceneObject? from) where T : class
    {
        for (var at = from; at is not null; at = at.Parent)
        {
            for (int i = 0; i < at.Components.Count; i++)
            {
                // A slider that only shows a value lets drags pass: a list can be dragged by the bars in it.
                if (at.Components[i] is { IsOn: true } and T and not Slider { Interactable: false })
                {
                    return at;
                }
            }
        }

        return null;
    }

    private void Look()
    {
        var hit = Picking.Current.Find(state.Position);
        IsOverInterface = hit.IsInterface;
        state.Camera = hit.Camera;
        state.Over = hit.Object;
        if (hit.Object == over)
        {
            return;
        }

        // Also when it is destroyed by now: those above it still learn that the pointer has left.
        var old = over;
        over = hit.Object;
        var common = old;
        while (common is not null && !IsAbove(common, over))
        {
            common = common.Parent;
        }

        TellUpward<IPointerExit>(old, common, static (handler, pointer) => handler.OnPointerExit(pointer));
        TellUpward<IPointerEnter>(over, common, static (handler, pointer) => handler.OnPointerEnter(pointer));
    }

    private static bool IsAbove(SceneObject candidate, SceneObject? target)
    {
        for (var at = target; at is not null; at = at.Parent)
        {
            if (at == candidate)
            {
                return true;
            }
        }

        return false;
    }

    private void TellUpward<T>(SceneObject? from, SceneObject? until, Action<T, PointerEvent> call) where T : class
    {
        for (var at = from; at is not null && at != until; at = at.Parent)
        {
            Tell(at, call);
        }
    }

    /// <summary>Calls all handlers of an object; one that fails is logged, and the others are called all the same.</summary>
    private void Tell<T>(SceneObject? target, Action<T, PointerEvent> call) where T : class
    {
        if (!target.IsAlive())
        {
            return;
        }

        for (int i = 0; i < target.Components.Count; i++)
        {
            if (target.Components[i] is not T handler || !target.Components[i].IsOn)
            {
                continue;
            }

            try
            {
                call(handler, state);
            }
            catch (Exception failure)
            {
                EngineLog.Exception(failure, handler);
            }
        }
    }
}
