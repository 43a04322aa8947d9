namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>Passes everything that the pointer does to an object on to callbacks. Screens add one with <c>Listener()</c>.</summary>
public sealed class EventTriggerListener : Component, IInterfaceElement, IClickable, IPointerEnter, IPointerExit, IPointerDown, IPointerUp,
    IPointerClick, ISelect, ISelectedFrame, IPotentialDrag, IBeginDrag, IDrag, IEndDrag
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

    /// <summary>Longest time between press and release that still counts as a click.</summary>
    public float timeClickGlobal { get; set; } = 0.2f;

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

    /// <summary>Binds a short click on this object and on others, measured together.</summary>
    public void BindClick(Action<SceneObject, PointerEvent> onCustomClick, params ReadOnlySpan<SceneObject?> items)
    {
        float timeDown = 0;
        float timeUp = 0;
        BindOne(this);
        foreach (var item in items)
        {
            if (item.IsAlive())
            {
                BindOne(item.Listener());
            }
        }

        void BindOne(EventTriggerListener listener)
        {
            listener.onDown += (_, _) => timeDown = Time.Now;
            listener.onUp += (_, _) => timeUp = Time.Now;
            listener.onClick += (target, pointer) =>
            {
                if (timeUp - timeDown <= timeClickGlobal)
                {
                    onCustomClick(target, pointer);
                }
            };
        }
    }

    /// <summary>Hands drags on to a list, which this object would otherwise keep from scrolling.</summary>
    public void Bind(ScrollView? scrollRect)
    {
        if (scrollRect is null)
        {
            Debug.LogErrorFormat("bind {0} with ScrollRect(null)", Name);
            return;
        }

        onInitializePotentialDrag += (_, pointer) => scrollRect.OnPotentialDrag(pointer);
        onBeginDrag += (_, pointer) => scrollRect.OnBeginDrag(pointer);
        onDrag += (_, pointer) => scrollRect.OnDrag(pointer);
        onEndDrag += (_, pointer) => scrollRect.OnEndDrag(pointer);
    }
}

public static class EventTriggerListenerExtensions
{
    public static EventTriggerListener Listener(this SceneObject target) => target.GetOrAdd<EventTriggerListener>();

    /// <summary>Sets a toggle so that its listeners run even when it stands there already.</summary>
    public static void InvokeExcute(this Toggle toggle, bool isOn)
    {
        if (toggle.Value == isOn)
        {
            toggle.Value = !isOn;
        }

        toggle.Value = isOn;
    }

    /// <summary>Makes a call the only one that code has added.</summary>
    public static void AddNewListener(this EventList e, Action call)
    {
        e.RemoveAll();
        e.Add(call);
    }
}
