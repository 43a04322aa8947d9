namespace Dusmere.Engine;

using System.Collections.Generic;
using System.Numerics;

/// <summary>A line through points in space, from one width and colour to another.</summary>
public sealed class Line : RibbonVisual
{
    [NotAuthored]
    public List<Vector3> Points { get; } = [];

    /// <summary>The points are the world's, not the object's own.</summary>
    public bool IsInWorld { get; set; }

    /// <summary>In units of space.</summary>
    public float StartWidth { get; set; } = 0.1f;

    public float EndWidth { get; set; } = 0.1f;

    /// <summary>The colour at the end; none stays with <see cref="Visual.Color"/>.</summary>
    public Color? EndColor { get; set; }

    private protected override void Lay(Ribbon ribbon, in Lens lens, float groupAlpha)
    {
        ref readonly var world = ref Object.World;
        var end = EndColor ?? Color;
        for (int i = 0; i < Points.Count; i++)
        {
            if (lens.TrySee(IsInWorld ? Points[i] : Vector3.Transform(Points[i], world), out var point, out float zoom))
            {
                float part = i / (float)(Points.Count - 1);
                var color = Color.Lerp(Color, end, part);
                ribbon.Add(point, float.Lerp(StartWidth, EndWidth, part) * zoom, color.WithAlpha(color.A * groupAlpha));
            }
        }
    }
}
