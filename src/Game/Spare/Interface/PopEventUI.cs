namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

/// <summary>Lets a popup pass drags on to the lists behind it.</summary>
public sealed class PopEventUI
    : Component, IInterfaceElement, IClickable, IPointerDown, IPointerUp, IPointerClick, IPotentialDrag, IBeginDrag, IDrag, IEndDrag
{
    public List<SceneObject> gameObjList { get; set; } = [];

    /// <summary>Only the listed objects hear of the pointer; <see cref="PassEvent"/> does nothing.</summary>
    public bool isUseSpecialObj { get; set; } = true;

    bool IClickable.CanBeClicked => false;

    // Presses and clicks stop at the popup.
    public void OnPointerDown(PointerEvent pointer)
    {
    }

    public void OnPointerUp(PointerEvent pointer)
    {
    }

    public void OnPointerClick(PointerEvent pointer)
    {
    }

    public void OnPotentialDrag(PointerEvent pointer) => gameObjList.ForEach(list => list.Get<ScrollView>()?.OnPotentialDrag(pointer));

    public void OnBeginDrag(PointerEvent pointer) => gameObjList.ForEach(list => list.Get<ScrollView>()?.OnBeginDrag(pointer));

    public void OnDrag(PointerEvent pointer) => gameObjList.ForEach(list => list.Get<ScrollView>()?.OnDrag(pointer));

    public void OnEndDrag(PointerEvent pointer) => gameObjList.ForEach(list => list.Get<ScrollView>()?.OnEndDrag(pointer));

    /// <summary>Tells the handlers of whatever lies right under the object that the pointer is over.</summary>
    public void PassEvent<T>(PointerEvent pointer, Action<T, PointerEvent> function)
    {
        if (isUseSpecialObj)
        {
            return;
        }

        Debug.LogFormat("#Pop#pop {0}", function.Method.Name);
        if (Picking.Current.FindInterface(pointer.Position, except: pointer.Over).Object is { } below)
        {
            Debug.LogFormat("#Pop#pop {0}", below.Name);
            below.Components.Where(static part => part.Enabled).OfType<T>().ToList().ForEach(handler => function(handler, pointer));
        }
    }
}
