namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

/// <summary>One ring of the <see cref="WheelAssit"/>; its talents stay upright while it turns.</summary>
public sealed class WheelRing : Component, IInterfaceElement
{
    private const float FullTurn = 360;
    private const float AtRest = 0.01f;

    private float angle;

    /// <summary>In the order of the slots.</summary>
    public List<NewTalentItem> itemList { get; set; } = [];

    /// <summary>The slots of a full turn.</summary>
    public int itemNeedNum { get; set; }

    /// <summary>The highest slot that it may rest on.</summary>
    public int itemIndexMax { get; set; }

    /// <summary>Where the next ring begins.</summary>
    public float InnerRadius { get; set; }

    public int index { get; private set; }

    private float Step => FullTurn / itemNeedNum;

    /// <summary>The nearest slot; past the highest one, that or the first, whichever is nearer round the wheel.</summary>
    public static int SlotAt(float degrees, int slots, int highest)
    {
        int slot = (int)MathF.Round(degrees / (FullTurn / slots));
        return slot <= highest ? slot : slot < (slots + highest) / 2 ? highest : 0;
    }

    /// <summary>Turns it past its last owned talent.</summary>
    public void Init()
    {
        index = int.Min(itemList.FindLastIndex(static node => node.IsUnlock) + 1, itemIndexMax);
        Settle(1);
    }

    public void Turn(float degrees)
    {
        angle = (((angle + degrees) % FullTurn) + FullTurn) % FullTurn;
        Object.LocalAngles = new Vector3(0, 0, angle);
        FixRotation();
    }

    public void StopDrag() => index = SlotAt(angle, itemNeedNum, itemIndexMax);

    /// <summary>Goes a share of the shorter way to its slot.</summary>
    public void Settle(float share)
    {
        float way = MathF.IEEERemainder((index * Step) - angle, FullTurn);
        if (MathF.Abs(way) > AtRest)
        {
            Turn(way * share);
        }
    }

    private void FixRotation()
    {
        foreach (var node in itemList)
        {
            node.Object.LocalAngles = new Vector3(0, 0, -angle);
        }
    }
}
