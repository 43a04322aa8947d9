namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.Guide;

/// <summary>
/// The camera over the book. It follows the hero, can be dragged, and goes to look at the boss or the door when they have
/// something to show. It always keeps its angle, so that no cut-out is seen askew.
/// </summary>
public sealed class CameraRotateScript : Component, ILateFrameHook
{
    private const float moveSpeed = 3;
    private const float minMoveSpeed = 0.5f;
    private const float ShowSpeed = 2.4f;
    private const float Near = 0.4f;

    /// <summary>Units of the screen that a pressed pointer may wander before it drags.</summary>
    private const float DragThreshold = 14;

    private SceneObject mainCharacter = null!;
    private FloorExit exit = null!;

    /// <summary>The point of the page in the middle of the screen.</summary>
    private Vector3 focus;

    /// <summary>Where the focus is at home: near the hero, who only pushes it along when he leaves the middle of the screen.</summary>
    private Vector3 home;

    private Vector2? pressedAt;
    private bool _lookAtBoss;

    /// <summary>From the focus to the camera.</summary>
    public Vector3 offset { get; set; }

    /// <summary>The same on squarer screens, which need more distance to show as many cells.</summary>
    public Vector3 offset_Tablet { get; set; }

    /// <summary>How far the focus goes along x, from and to: further out there is only the table to see.</summary>
    public Vector2 LimitAreaX { get; set; }

    /// <summary>The same along z.</summary>
    public Vector2 LimitAreaY { get; set; }

    /// <summary>How far the hero may walk from the middle before the camera follows.</summary>
    public Vector3 Slack { get; set; }

    /// <summary>It is looking at the boss or the door, or on its way back.</summary>
    public bool IsShowing { get; private set; }

    public bool IsDragged { get; private set; }

    public void SetMainCharacter(SceneObject hero, FloorExit floorExit)
    {
        (mainCharacter, exit) = (hero, floorExit);
        focus = home = Within(hero.Position);
        Place();
    }

    /// <summary>Goes to the end of the page, lets something happen there, and comes back. A click cuts the stay short.</summary>
    public void LookAtBoss(float holdTime, Action? show = null, bool beginsThere = false)
    {
        StopRoutines();
        IsShowing = _lookAtBoss = true;
        focus = beginsThere ? Within(exit.Object.Position) : focus;
        EventCenter.instance.Raise(new UIEventHideTargetHead());
        EventCenter.instance.Raise(new UIEventCloseTargetHeadPop());
        StartRoutine(Look(holdTime, show));
    }

    public void OnLateFrame()
    {
        Drag();
        home = Within(Vector3.Clamp(home, mainCharacter.Position - Slack, mainCharacter.Position + Slack));
        if (!IsDragged)
        {
            var way = Goal() - focus;
            float distance = way.Length();
            float step = MathF.Max(minMoveSpeed, distance * moveSpeed) * (IsShowing ? ShowSpeed : 1) * Object.Loop.Clock.Delta;
            focus += step < distance ? way * (step / distance) : way;
        }

        Place();
    }

    private IEnumerator<Wait> Look(float holdTime, Action? show)
    {
        yield return Wait.Until(() => HasArrived() && !PassCloudManager.Instance.IsPassing);
        show?.Invoke();
        double end = Object.Loop.Clock.Now + holdTime;
        yield return Wait.Until(() => Object.Loop.Clock.Now >= end || Input.Current.Pointer.WentDown);
        _lookAtBoss = false;
        if (GuideManager.Instance.IsGuiding)
        {
            EventCenter.instance.Raise(new CameraStartTrackPlayer());
        }

        yield return Wait.Until(HasArrived);
        IsShowing = false;
        EventCenter.instance.Raise(new UIEventOpenTargetHeadPop());
        if (GuideManager.Instance.IsGuiding)
        {
            EventCenter.instance.Raise(new CamerStopTrackPlayer());
        }
        else
        {
            AdventureGuideWindow.ShowAdventureGuide();
        }
    }

    private void Drag()
    {
        var pointer = Input.Current.Pointer;
        bool isSecondary = Input.Current.IsSecondaryHeld && (IsDragged || !pointer.IsOverInterface);
        pressedAt = pointer.IsPressed && !pointer.PressedInterface ? pressedAt ?? pointer.Position : null;
        bool hasWandered = pressedAt is { } start
            && (IsDragged || Vector2.Distance(start, pointer.Position) > DragThreshold * Screen.Current.PixelsPerUnit);
        IsDragged = !IsShowing && (isSecondary || hasWandered);
        if (IsDragged)
        {
            // The page stays under the pointer.
            focus = Within(focus + OnPage(pointer.Position - pointer.FrameDelta) - OnPage(pointer.Position));
        }
    }

    private Vector3 OnPage(Vector2 point)
    {
        var ray = Get<Camera>()!.ScreenRay(point);
        return ray.At(ray.HitPlane(Vector3.Zero, Vector3.UnitY) ?? 0);
    }

    private bool HasArrived() => Vector3.Distance(focus, Goal()) < Near;

    private Vector3 Goal() => _lookAtBoss ? Within(exit.Object.Position) : home;

    private Vector3 Within(Vector3 place) =>
        new(Math.Clamp(place.X, LimitAreaX.X, LimitAreaX.Y), 0, Math.Clamp(place.Z, LimitAreaY.X, LimitAreaY.Y));

    private void Place() => Object.Position = focus + GetOffsetByPlatform();

    private Vector3 GetOffsetByPlatform()
    {
        const float wide = Screen.ReferenceWidth / Screen.ReferenceHeight;
        float squareness = Math.Clamp((wide - Screen.Current.Ratio) / (wide - ScreenManager.PadRatio), 0, 1);
        return Vector3.Lerp(offset, offset_Tablet, squareness);
    }
}
