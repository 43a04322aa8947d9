/*
 * Slides interface panels out of view and back, and keeps them in one list per kind of scene so
 * that a whole group can be reached at once. A SwitchAbleUI notes its resting place when it starts
 * and joins the list that its showSceneType picks, then leaves it when destroyed. Both slides aim
 * at places worked out from that resting place.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

public interface ISwitchable
{
    void HideThis();

    void ShowThis();
}

/// <summary>The panels that slide away, by the kind of scene they belong to.</summary>
public sealed class SwitchUIMgr
{
    public enum SceneType
    {
        CardDuel = 0,
        Explorer = 1,
    }

    public static SwitchUIMgr Instance => GameContext.Current.Get<SwitchUIMgr>();

    public List<ISwitchable> DuelOnlyList { get; } = [];

    public List<ISwitchable> ExplorerOnlyList { get; } = [];
}

/// <summary>A panel that slides out at one side and back.</summary>
public sealed class SwitchAbleUI : Component, ISwitchable, IInterfaceElement
{
    private Vector3 startPos;

    public enum FromDirection
    {
        Up = 0,
        Down = 1,
        Left = 2,
        Right = 3,
    }

    public SwitchUIMgr.SceneType showSceneType { get; set; }

    public FromDirection hideDirection { get; set; }

    public float distance { get; set; }

    public float showDuration { get; set; } = 0.3f;

    public float hideDuration { get; set; } = 0.3f;

    public Curve? showCurve { get; set; }

    /// <summary>
    /// Chosen anew at each use, so showSceneType has to stay the same from start to destruction for
    /// Remove to look in the list that Add used.
    /// </summary>
    private List<ISwitchable> Panels => showSceneType == SwitchUIMgr.SceneType.CardDuel
        ? SwitchUIMgr.Instance.DuelOnlyList
        : SwitchUIMgr.Instance.ExplorerOnlyList;

    public void HideThis()
    {
        var direction = hideDirection switch
        {
            FromDirection.Up => Vector3.UnitY,
            FromDirection.Down => -Vector3.UnitY,
            FromDirection.Left => -Vector3.UnitX,
            _ => Vector3.UnitX,
        };
        // Measured from startPos and not from the present place, so repeated calls don't add up: a
        // start at X 10, Left and a distance of 200 always give X -190.
        Object.LocalMoveTo(startPos + (direction * distance), hideDuration);
    }

    public void ShowThis()
    {
        Tween move = Object.LocalMoveTo(startPos, showDuration);
        if (showCurve is not null)
        {
            // Without a curve the tween keeps the easing it came with.
            move.SetEase(showCurve.EvaluateProgress);
        }
    }

    protected override void OnStarted()
    {
        startPos = Object.LocalPosition;
        Panels.Add(this);
    }

    protected override void OnDestroyed() => Panels.Remove(this);
}
