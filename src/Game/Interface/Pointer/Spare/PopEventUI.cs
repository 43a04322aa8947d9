/*
 * Forwards the four drag stages to the ScrollView of each object in gameObjList, while presses,
 * releases and clicks end in empty methods. The list starts out empty, and drags then go nowhere.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>Lets a popup pass drags on to the lists behind it.</summary>
public sealed class PopEventUI : Component, IInterfaceElement, IClickable, IPointerDown, IPointerUp, IPointerClick, IPotentialDrag, IBeginDrag, IDrag, IEndDrag
{
    public List<SceneObject> gameObjList { get; set; } = [];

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

    /// <summary>
    /// Entries without a ScrollView are skipped. The list is read anew at each stage, so an object
    /// removed during a drag gets no OnEndDrag.
    /// </summary>
    public void OnPotentialDrag(PointerEvent pointer) => gameObjList.ForEach(list => list.Get<ScrollView>()?.OnPotentialDrag(pointer));

    public void OnBeginDrag(PointerEvent pointer) => gameObjList.ForEach(list => list.Get<ScrollView>()?.OnBeginDrag(pointer));

    public void OnDrag(PointerEvent pointer) => gameObjList.ForEach(list => list.Get<ScrollView>()?.OnDrag(pointer));

    public void OnEndDrag(PointerEvent pointer) => gameObjList.ForEach(list => list.Get<ScrollView>()?.OnEndDrag(pointer));
}
