namespace Dusmere.Guide.UI;

using System;
using Dusmere.Engine;
using Dusmere.Game;

/// <summary>Tells when the pointer comes to look at something, and when it has done. Resting on it counts like pressing it.</summary>
public sealed class TouchButton : Component, IInterfaceElement, IPointerEnter, IPointerDown, IPointerUp, IPointerExit
{
    [NotAuthored]
    public Action? OnDown { get; set; }

    [NotAuthored]
    public Action? OnExit { get; set; }

    public void OnPointerEnter(PointerEvent pointer) => OnPointerDown(pointer);

    public void OnPointerDown(PointerEvent pointer)
    {
        Debug.Log("#Guide# OnPointerDown");
        OnDown?.Invoke();
    }

    public void OnPointerUp(PointerEvent pointer) => OnPointerExit(pointer);

    public void OnPointerExit(PointerEvent pointer)
    {
        Debug.Log("#Guide# OnPointerExit");
        OnExit?.Invoke();
    }
}
