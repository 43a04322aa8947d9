namespace Dusmere.Engine;

using System.Collections.Generic;
using System.Numerics;

/// <summary>A band that an object leaves behind where it has been.</summary>
public sealed class Trail : RibbonVisual, ILateFrameHook
{
    private const float Step = 0.05f;

    private readonly List<(Vector3 Place, double Time)> way = [];

    /// <summary>Off, the band that is there dies away and no more comes.</summary>
    public bool Emits { get; set; } = true;

    /// <summary>Seconds that a place of the band lasts.</summary>
    public float Life { get; set; } = 0.4f;

    /// <summary>Width at the object, in its own units; it narrows to nothing.</summary>
    public float Width { get; set; } = 0.4f;

    public void Clear() => way.Clear();

    public void OnLateFrame()
    {
        double now = Object.Loop.Clock.Now;
        int old = 0;
        while (old < way.Count && way[old].Time < now - Life)
        {
            old++;
        }

        way.RemoveRange(0, old);
        var place = Object.Position;
        if (Emits && (way.Count == 0 || Vector3.DistanceSquared(way[^1].Place, place) > Step * Step))
        {
            way.Add((place, now));
        }
    }

    private protected override void Lay(Ribbon ribbon, in Lens lens, float groupAlpha)
    {
        double now = Object.Loop.Clock.Now;
        float width = Width * Object.WorldScale.X;
        for (int i = 0; i < way.Count; i++)
        {
            if (lens.TrySee(way[i].Place, out var point, out float zoom))
            {
                float left = 1 - (float)((now - way[i].Time) / Life);
                ribbon.Add(point, width * zoom * left, Color.WithAlpha(Color.A * groupAlpha * left));
            }
        }

        if (Emits && way.Count > 0 && lens.TrySee(Object.Position, out var here, out float hereZoom))
        {
            ribbon.Add(here, width * hereZoom, Color.WithAlpha(Color.A * groupAlpha));
        }
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        way.Clear();
    }
}
