namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

/// <summary>Rings of talents about one pin. Each is turned by dragging, and settles on one of its slots when it is let go.</summary>
public sealed class WheelAssit : Component, IInterfaceElement, IPointerDown, IPointerUp, IDrag, IFrameHook
{
    private const float DegreesPerUnit = 0.6f;

    /// <summary>The share of the way to its slot that is left of a ring after a thirtieth of a second.</summary>
    private const float Settling = 0.72f * 0.72f * 0.72f;

    private WheelRing? dragged;

    /// <summary>From the outermost to the innermost.</summary>
    public List<WheelRing> Rings { get; set; } = [];

    public void OnPointerDown(PointerEvent pointer)
    {
        dragged = CheckRotateIndex(pointer.On(Object).Length());
        Debug.Log("开始拖拽,开始旋转");
    }

    public void OnDrag(PointerEvent pointer)
    {
        var to = pointer.On(Object);
        var from = pointer.Point(Object, pointer.Position - pointer.Delta);
        dragged?.Turn(Vector2.Distance(from, to) * TouchJudge(from, to) * DegreesPerUnit * (dragged == Rings[^1] ? 2 : 1));
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (dragged is not null)
        {
            Debug.Log($"停止拖拽,旋转停止,index : {Rings.IndexOf(dragged)},{dragged.index}");
            dragged.StopDrag();
            dragged = null;
        }
    }

    public void OnFrame()
    {
        foreach (var ring in Rings)
        {
            if (ring != dragged)
            {
                ring.Settle(1 - MathF.Pow(Settling, Time.Delta * 30));
            }
        }
    }

    protected override void OnStarted() => Rings.ForEach(static ring => ring.Init());

    /// <summary>Which way round the pin a motion leads.</summary>
    private static int TouchJudge(Vector2 from, Vector2 to) => (from.X * to.Y) - (from.Y * to.X) < 0 ? -1 : 1;

    private WheelRing? CheckRotateIndex(float distance) => Rings.Find(ring => distance >= ring.InnerRadius);
}
