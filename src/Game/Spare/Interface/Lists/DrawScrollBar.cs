/*
 * Draws an arc as a line whose number of points stands for a value. `OnStarted` fills the whole
 * arc, and `ChangeBarNode` then adds or removes points at the end, one a frame, until the count
 * fits the wanted part. `DataOfMyScrollBar` holds the numbers and starts that routine on the bar
 * beside it through `RefreshBar`; its two value properties alone change neither bar nor label.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.Numerics;
using Dusmere.Engine;

/// <summary>A bar along a part of an ellipse, drawn point by point.</summary>
public sealed class DrawScrollBar : Component, IFrameHook
{
    private Line? line;

    public SceneObject? CircleCenter { get; set; }

    /// <summary>Half the width along the object's forward.</summary>
    public float aRadious { get; set; } = 5;

    public float bRadious { get; set; } = 5;

    public int StartAngle { get; set; } = 10;

    public int DeltaAngle { get; set; } = 100;

    public int AngleStep { get; set; } = 3;

    public bool Clockwise { get; set; } = true;

    public float LineWidth { get; set; } = 0.4f;

    /// <summary>
    /// Whole steps in the arc: 100 / 3 gives 33. `AngleStep` must not be 0, as this is an integer
    /// division.
    /// </summary>
    public int MaxNum => DeltaAngle / AngleStep;

    public void AddOneNode()
    {
        // Lets the line grow to `MaxNum` + 1 points, for the indices 0 to `MaxNum`.
        if (line is not null && line.Points.Count <= MaxNum)
        {
            line.Points.Add(PointOf(line.Points.Count));
        }
    }

    public void DeleteLastNode()
    {
        if (line is { Points.Count: > 0 })
        {
            line.Points.RemoveAt(line.Points.Count - 1);
        }
    }

    /// <summary>Brings the bar to a part of its way, one point a step.</summary>
    public IEnumerator<Wait> ChangeBarNode(float percent)
    {
        // Half of 33 steps is 16.5 and becomes 17 points. The clamp keeps the target within what
        // `AddOneNode` allows, so the loop comes to an end.
        int target = (int)MathF.Ceiling(Math.Clamp(percent, 0, 1) * MaxNum);
        while (line is not null && line.Points.Count != target)
        {
            if (line.Points.Count > target)
            {
                DeleteLastNode();
            }
            else
            {
                AddOneNode();
            }

            yield return Wait.Frame;
        }
    }

    /// <summary>Developers try the bar out with A and D.</summary>
    public void OnFrame()
    {
        if (DeveloperTools.Instance.IsHeld(Key.D))
        {
            DeleteLastNode();
        }

        if (DeveloperTools.Instance.IsHeld(Key.A))
        {
            AddOneNode();
        }
    }

    protected override void OnStarted()
    {
        line = Object.GetOrAdd<Line>();
        // Needed because `PointOf` returns world positions.
        line.IsInWorld = true;
        line.StartWidth = line.EndWidth = LineWidth;
        for (int i = 0; i <= MaxNum; i++)
        {
            AddOneNode();
        }
    }

    private Vector3 PointOf(int index)
    {
        float angle = (StartAngle + (Clockwise ? index * AngleStep : -index * AngleStep)) * MathF.PI / 180;
        (float sin, float cos) = MathF.SinCos(angle);
        // The radius of an ellipse, seen from its centre: with 5 and 3 it is 15 / 3 = 5 at 0
        // degrees and 15 / 5 = 3 at 90.
        float radius = aRadious * bRadious / MathF.Sqrt((bRadious * bRadious * cos * cos) + (aRadious * aRadious * sin * sin));
        var direction = Vector3.Transform(Object.Forward, Quaternion.CreateFromAxisAngle(Object.Up, angle));
        return (CircleCenter ?? Object).Position + (direction * radius);
    }
}

/// <summary>The numbers behind an arc bar.</summary>
public sealed class DataOfMyScrollBar : Component, IFrameHook
{
    private float current = 5;
    private float full = 10;

    public Label? _DataText { get; set; }

    public float FullValue { get => full; set => full = value; }

    public float CurrentValue { get => current; set => current = value; }

    public void SetFullValue(float v)
    {
        full = v;
        RefreshBar();
    }

    public void SetCurValue(float c)
    {
        current = c;
        RefreshBar();
    }

    /// <summary>Developers draw the bar anew with T.</summary>
    public void OnFrame()
    {
        if (DeveloperTools.Instance.WentDown(Key.T))
        {
            RefreshBar();
        }
    }

    public void RefreshBar()
    {
        // Cuts `current` for good: 15 set while `full` is 10 stays 10 even if `full` grows later,
        // so set the full value first. A negative `full` makes `Clamp` throw.
        current = Math.Clamp(current, 0, full);
        if (Get<DrawScrollBar>() is { } bar)
        {
            // An older routine would otherwise go on pulling the bar towards its own target.
            bar.StopRoutines();
            bar.StartRoutine(bar.ChangeBarNode(full == 0 ? 0 : current / full));
        }

        _DataText?.Text = string.Create(CultureInfo.InvariantCulture, $" {current} / {full} ");
    }
}
