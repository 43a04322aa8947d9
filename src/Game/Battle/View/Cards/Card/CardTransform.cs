namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;

/// <summary>
/// Moves a card. Its zone says where it rests; a hand may hold it somewhere else for a while. It flies to a new zone in a
/// given time and glides after every other change, so that no movement ever has to be stopped for another.
/// </summary>
public sealed class CardTransform : Component, IInterfaceElement, ILateFrameHook
{
    /// <summary>How quickly a glide closes in, per second: a held card must keep up with the pointer.</summary>
    private const float HeldRate = 34;
    private const float RestRate = 16;
    private const float TurnSeconds = 0.2f;

    private CardPose? held;
    private CardPose start;
    private float bend;
    private float flightSeconds;
    private float flown;
    private Action? onArrived;

    /// <summary>From -1, the back up, over 0, edge on, to 1.</summary>
    private float side = -1;

    /// <summary>The part that turns over, with the face and the back below it.</summary>
    public SceneObject faceBackCenter { get; set; } = null!;

    public SceneObject cardFace { get; set; } = null!;

    public SceneObject cardBack { get; set; } = null!;

    public Trail Trail { get; set; } = null!;

    public CardPose Pose { get; private set; }

    public CardPose Rest { get; private set; }

    /// <summary>Which side is up, or is being turned up.</summary>
    public bool IsFaceUp { get; private set; }

    public bool IsTweening { get; private set; }

    /// <summary>Until its flight ends.</summary>
    public float SecondsLeft => IsTweening ? flightSeconds - flown : 0;

    /// <summary>Puts the card somewhere without any movement.</summary>
    public void Place(CardPose pose, bool isFaceUp)
    {
        (Rest, held, IsFaceUp, side) = (pose, null, isFaceUp, isFaceUp ? 1 : -1);
        StopAllTween();
        Show(pose);
        ShowSide();
    }

    /// <summary>Flies to a new resting place, on a way that arches upward by so many units.</summary>
    public void TweenToGived(CardPose rest, float seconds, float bend = 0, float delay = 0, Action? onArrived = null)
    {
        (start, Rest, held, flightSeconds, flown) = (Pose, rest, null, seconds, -delay);
        (this.bend, this.onArrived) = (bend, onArrived);
        IsTweening = true;
    }

    /// <summary>Gives the card another resting place; one on its way there goes on flying.</summary>
    public void SetGivedAndLogic(CardPose rest) => Rest = rest;

    /// <summary>Holds the card somewhere else.</summary>
    public void TweenViewToGived(CardPose pose)
    {
        held = pose;
        StopAllTween();
    }

    /// <summary>Lets a held card go back to its place.</summary>
    public void ResetViewTween() => held = null;

    public void TurnToFace() => IsFaceUp = true;

    public void TurnToBack() => IsFaceUp = false;

    public void OnLateFrame()
    {
        float seconds = Time.Delta;
        if (IsTweening && (flown += seconds) < 0)
        {
            return;
        }

        Turn(seconds);
        if (IsTweening)
        {
            Fly(MathF.Min(flown / flightSeconds, 1));
        }
        else if ((held ?? Rest) is var aim && aim != Pose)
        {
            var next = CardPose.Lerp(Pose, aim, 1 - MathF.Exp(-seconds * (held is null ? RestRate : HeldRate)));
            Show(next.IsNear(aim) ? aim : next);
        }
    }

    private void Fly(float progress)
    {
        float eased = Eases.Evaluate(Ease.InOutSine, Eases.Evaluate(Ease.OutSine, progress));
        float arch = 4 * eased * (1 - eased);
        var straight = CardPose.Lerp(start, Rest, eased);

        // Paper leans into its flight.
        float lean = Math.Clamp((start.Position.X - Rest.Position.X) / 30, -14, 14);
        Show(new CardPose(straight.Position + new Vector2(0, bend * arch), straight.Scale, straight.Angle + (lean * arch)));
        Trail.Emits = bend != 0;
        if (progress >= 1)
        {
            var arrived = onArrived;
            StopAllTween();
            arrived?.Invoke();
        }
    }

    private void StopAllTween()
    {
        IsTweening = false;
        onArrived = null;
        Trail.Emits = false;
    }

    private void Turn(float seconds)
    {
        float wanted = IsFaceUp ? 1 : -1;
        if (side != wanted)
        {
            side = Math.Clamp(side + (wanted * 2 * seconds / TurnSeconds), -1, 1);
            ShowSide();
        }
    }

    private void ShowSide()
    {
        faceBackCenter.LocalScale = new Vector3(MathF.Max(MathF.Sin(MathF.Abs(side) * MathF.PI / 2), 0.02f), 1, 1);
        cardFace.SetActive(side > 0);
        cardBack.SetActive(side <= 0);
    }

    private void Show(CardPose pose)
    {
        Pose = pose;
        Object.LocalPosition = new Vector3(pose.Position, 0);
        Object.LocalAngles = new Vector3(0, 0, pose.Angle);
        Object.LocalScale = new Vector3(pose.Scale, pose.Scale, 1);
    }
}
