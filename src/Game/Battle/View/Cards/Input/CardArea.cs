namespace Dusmere.Game;

using System.Collections.Generic;
using System.Globalization;
using System.Numerics;
using Dusmere.Engine;
using SkiaSharp;

/// <summary>
/// Takes the pointer for a whole row of cards, and only where one of them lies. Cards move under the pointer all the time,
/// so the row answers for them. It is stretched over the table, so its points are the table's.
/// </summary>
public abstract class CardArea : InterfaceVisual
{
    private readonly List<SceneObject> marks = [];

    /// <summary>Where the pointer is on the table.</summary>
    protected Vector2 PointerPlace => Input.Current.Pointer.State.On(Object);

    protected bool IsUnderPointer => Input.Current.Pointer.Over == Object;

    public override bool IsHit(Vector2 local) => CardAt(local) is not null;

    public override void Draw(SKCanvas canvas, float groupAlpha)
    {
        // The cards draw themselves.
    }

    protected abstract BattleView_CardEvent? CardAt(Vector2 point);

    /// <summary>Keeps a numbered object on the part of a card that can be touched: for scripts and pointing fingers.</summary>
    protected void Mark(string name, int index, Vector2 point)
    {
        while (marks.Count <= index)
        {
            marks.Add(new SceneObject(name + marks.Count.ToString(CultureInfo.InvariantCulture), Object));
        }

        marks[index].SetActive(true);
        marks[index].LocalPosition = new Vector3(point, 0);
    }

    protected void UnmarkFrom(int index)
    {
        for (int i = index; i < marks.Count; i++)
        {
            marks[i].SetActive(false);
        }
    }
}
