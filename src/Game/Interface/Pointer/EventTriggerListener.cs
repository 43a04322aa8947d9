/*
 * Turns the pointer, selection and drag calls that a component receives into optional delegates,
 * so that a screen can react without a component class of its own. Listener() finds or adds the
 * component on an object, the screen assigns the properties, and the matching On... method then
 * invokes the delegate with the component's Object as first argument. An unset delegate makes its
 * event do nothing. The delegates also shape the IClickable answers: onClick decides whether the
 * object can be clicked, onEnter whether it lifts.
 */
namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>Passes everything that the pointer does to an object on to callbacks. Screens add one with <c>Listener()</c>.</summary>
public sealed partial class EventTriggerListener : Component, IInterfaceElement, IClickable, IPointerEnter, IPointerExit, IPointerDown,
    IPointerUp, IPointerClick, ISelect, ISelectedFrame, IPotentialDrag, IBeginDrag, IDrag, IEndDrag
{
    public Action<SceneObject, PointerEvent>? onEnter { get; set; }

    public Action<SceneObject, PointerEvent>? onExit { get; set; }

    public Action<SceneObject, PointerEvent>? onDown { get; set; }

    public Action<SceneObject, PointerEvent>? onUp { get; set; }

    public Action<SceneObject, PointerEvent>? onClick { get; set; }

    public Action<SceneObject>? onSelect { get; set; }

    public Action<SceneObject>? onUpdateSelect { get; set; }

    public Action<SceneObject, PointerEvent>? onInitializePotentialDrag { get; set; }

    public Action<SceneObject, PointerEvent>? onBeginDrag { get; set; }

    public Action<SceneObject, PointerEvent>? onDrag { get; set; }

    public Action<SceneObject, PointerEvent>? onEndDrag { get; set; }

    /// <summary>
    /// Read from onClick at the moment of asking, so setting it back to null ends the clicking.
    /// Handlers in onDown or onUp alone do not count.
    /// </summary>
    bool IClickable.CanBeClicked => onClick is not null;

    /// <summary>Who listens for the pointer's coming shows it in a way of their own.</summary>
    bool IClickable.Lifts => onEnter is null;

    public void OnPointerEnter(PointerEvent pointer) => onEnter?.Invoke(Object, pointer);

    public void OnPointerExit(PointerEvent pointer) => onExit?.Invoke(Object, pointer);

    public void OnPointerDown(PointerEvent pointer) => onDown?.Invoke(Object, pointer);

    public void OnPointerUp(PointerEvent pointer) => onUp?.Invoke(Object, pointer);

    public void OnPointerClick(PointerEvent pointer) => onClick?.Invoke(Object, pointer);

    public void OnSelect() => onSelect?.Invoke(Object);

    public void OnSelectedFrame() => onUpdateSelect?.Invoke(Object);

    public void OnPotentialDrag(PointerEvent pointer) => onInitializePotentialDrag?.Invoke(Object, pointer);

    public void OnBeginDrag(PointerEvent pointer) => onBeginDrag?.Invoke(Object, pointer);

    public void OnDrag(PointerEvent pointer) => onDrag?.Invoke(Object, pointer);

    public void OnEndDrag(PointerEvent pointer) => onEndDrag?.Invoke(Object, pointer);
}

public static partial class EventTriggerListenerExtensions
{
    /// <summary>
    /// Callers on the same object share one component: assigning with = drops an earlier caller's
    /// handler, += keeps both.
    /// </summary>
    public static EventTriggerListener Listener(this SceneObject target) => target.GetOrAdd<EventTriggerListener>();

    /// <summary>Makes a call the only one that code has added.</summary>
    public static void AddNewListener(this EventList e, Action call)
    {
        // Clearing comes first, or the new call would be removed as well.
        e.RemoveAll();
        e.Add(call);
    }
}
