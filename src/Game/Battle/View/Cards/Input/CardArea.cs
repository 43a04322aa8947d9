namespace Dusmere.Game;

using System.Collections.Generic;
using System.Globalization;
using System.Numerics;
using Dusmere.Engine;

/// <summary>
/// Takes the pointer for a whole row of cards, and only where one of them lies. Cards move under the pointer all the time,
/// so the row answers for them. It is stretched over the table, so its points are the table's.
/// </summary>
public abstract class CardArea : PointerArea, IClickable
{
    private readonly List<SceneObject> markers = [];

    public bool CanBeClicked => CardAt(PointerPlace) is not null;

    public bool Lifts => false;

    /// <summary>Where the pointer is on the table.</summary>
    protected Vector2 PointerPlace => Input.Current.Pointer.State.On(Object);

    protected bool IsUnderPointer => Input.Current.Pointer.Over == Object;

    public override bool IsHit(Vector2 local) => CardAt(local) is not null;

    protected abstract BattleView_CardEvent? CardAt(Vector2 point);

    /// <summary>Keeps a numbered object on the part of a card that can be touched: for scripts and pointing fingers.</summary>
    protected void PutMarker(string name, int index, Vector2 point)
    {
        while (markers.Count <= index)
        {
            markers.Add(new SceneObject(name + markers.Count.ToString(CultureInfo.InvariantCulture), Object));
        }

        markers[index].SetActive(true);
        markers[index].LocalPosition = new Vector3(point, 0);
    }

    protected void HideMarkersFrom(int index)
    {
        for (int i = index; i < markers.Count; i++)
        {
            markers[i].SetActive(false);
        }
    }
}
