namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

/// <summary>Walks the hero along the nodes of a path.</summary>
public sealed class CampsitePlayerAgent : Component
{
    /// <summary>Units of space a second.</summary>
    public const float PlayerMoveSpeed = 5;

    private const float CloseEnough = 0.1f;

    private static CampsiteManager Camp => CampsiteManager.Find()!;

    /// <summary>Leaves any walk where it is and starts along a path, whose first node lies on top.</summary>
    public void UpdatePathAndMove(Stack<CampsiteNode> path, Action? onArrive)
    {
        StopRoutines();
        Get<Animator>()?.SetBool("Run", false);
        if (path.Count > 0)
        {
            StartRoutine(Walk(path, onArrive));
        }
    }

    private IEnumerator<Wait> Walk(Stack<CampsiteNode> path, Action? onArrive)
    {
        var camp = Camp;
        camp.CloseYuanDiTrigger = true;
        Get<Animator>()?.SetBool("Run", true);
        CampsiteNode? last = null;
        while (path.TryPop(out var next))
        {
            last?.OnLeave();
            var target = next.Object.Position with { Y = Object.Position.Y };
            Face(target);
            camp.SetPlayerPos(next);
            while (Vector3.Distance(Object.Position, target) > CloseEnough)
            {
                Object.Position = Toward(Object.Position, target, PlayerMoveSpeed * GameClock.FixedStep);
                yield return Wait.FixedStep;
            }

            last = next;
        }

        // Arriving may hide the hero, which ends this routine at its next wait: everything below is one step.
        last?.OnArrive(false);
        Get<Animator>()?.SetBool("Run", false);
        camp.SetPlayerPos(last);
        onArrive?.Invoke();
        camp.CloseYuanDiTrigger = false;
    }

    private static Vector3 Toward(Vector3 from, Vector3 to, float step)
    {
        float distance = Vector3.Distance(from, to);
        return distance <= step ? to : from + ((to - from) * (step / distance));
    }

    /// <summary>A paper figure has two sides: it looks to the right or to the left.</summary>
    private void Face(Vector3 target)
    {
        float way = target.X - Object.Position.X;
        if (MathF.Abs(way) > CloseEnough && Get<Figure>() is { } figure)
        {
            figure.IsMirrored = way < 0;
        }
    }
}
