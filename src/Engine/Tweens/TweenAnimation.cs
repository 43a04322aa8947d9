namespace Dusmere.Engine;

using System;
using System.Numerics;

/// <summary>
/// A tween written in a template:
/// <c>&lt;TweenAnimation id="Appear" kind="Scale" to="0" isFrom="true" duration="0.3" ease="OutBack"/&gt;</c>.
/// Several can sit on one object; code starts them by id (see <see cref="TweenAnimations"/>).
/// </summary>
public sealed class TweenAnimation : Component
{
    private Tween? tween;

    public string Id { get; set; } = "";

    public TweenKind Kind { get; set; }

    /// <summary>
    /// The end value, the strength of a punch or shake. A single number stands for all directions, or for alpha and fill.
    /// </summary>
    public Vector3 To { get; set; }

    public Color Color { get; set; } = Color.White;

    /// <summary>The way of <see cref="TweenKind.Path"/>.</summary>
    public Vector3[]? Points { get; set; }

    /// <summary>Runs the other way: the object jumps to the value when it is made and comes back to where it stood.</summary>
    public bool IsFrom { get; set; }

    /// <summary>Counts the value from where the object stands.</summary>
    public bool IsRelative { get; set; }

    public float Duration { get; set; } = 1;

    public float Delay { get; set; }

    public Ease Ease { get; set; }

    /// <summary>Eases by a drawn curve instead.</summary>
    public Curve? Curve { get; set; }

    /// <summary>-1 for ever.</summary>
    public int Loops { get; set; } = 1;

    public bool BackAndForth { get; set; }

    /// <summary>Swings or shakes a second.</summary>
    public float Vibrato { get; set; } = 10;

    public float Elasticity { get; set; } = 1;

    public float Randomness { get; set; } = 90;

    /// <summary>Begins by itself when its object is first shown; else it waits for a call.</summary>
    public bool PlaysAtStart { get; set; } = true;

    /// <summary>Moves another object than its own.</summary>
    public SceneObject? Target { get; set; }

    public EventList Started { get; } = new();

    public EventList Completed { get; } = new();

    public bool IsPlaying => tween is { IsPlaying: true };

    /// <summary>Goes on when paused, begins when at rest; one that runs is left alone.</summary>
    public void Play()
    {
        if (tween is { IsActive: true })
        {
            tween.Play();
        }
        else
        {
            Restart();
        }
    }

    public void Pause() => tween?.Pause();

    /// <summary>Begins anew from its first start value.</summary>
    public void Restart() => (tween ??= Make()).Restart();

    /// <summary>Ends it where it stands.</summary>
    public void Stop() => tween?.Stop();

    /// <summary>Jumps to the end if it is under way.</summary>
    public void Complete() => tween?.Complete();

    protected internal override void OnCreated()
    {
        if (IsFrom)
        {
            tween = Make();
            tween.Stop();
        }
    }

    protected internal override void OnStarted()
    {
        if (PlaysAtStart)
        {
            Play();
        }
    }

    protected internal override void OnDestroyed() => Stop();

    private Tween Make()
    {
        var target = Target.OrNone() ?? Object;
        var made = MakeMovement(target)
            .SetTarget(target)
            .SetId(Id)
            .SetDelay(Delay)
            .SetLoops(Loops, BackAndForth)
            .OnStart(Started.Invoke)
            .OnComplete(Completed.Invoke);
        if (Kind < TweenKind.PunchMove)
        {
            _ = Curve is null ? made.SetEase(Ease) : made.SetEase(Curve);
        }

        return made;
    }

    private Tween MakeMovement(SceneObject target) => Kind switch
    {
        TweenKind.WorldMove => Way(() => target.Position, value => target.Position = value),
        TweenKind.Turn => Way(() => Near(target.LocalAngles), value => target.LocalAngles = value),
        TweenKind.Scale => Way(() => target.LocalScale, value => target.LocalScale = value),
        TweenKind.Fade => Way(() => new Vector3(GetAlpha(target)), value => SetAlpha(target, value.X)),
        TweenKind.Fill => Way(() => new Vector3(GetFill(target)), value => SetFill(target, value.X)),
        TweenKind.Color => Tint(target.Get<Visual>()),
        TweenKind.Path => target.PathTo(Points ?? [], Duration, isLocal: true),
        TweenKind.PunchMove => target.PunchPosition(To, Duration, Vibrato, Elasticity),
        TweenKind.PunchTurn => target.PunchTurn(To.X, Duration, Vibrato, Elasticity),
        TweenKind.PunchScale => target.PunchScale(To, Duration, Vibrato, Elasticity),
        TweenKind.ShakeMove => target.ShakePosition(To, Duration, Vibrato, Randomness),
        TweenKind.ShakeTurn => target.ShakeTurn(To.X, Duration, Vibrato, Randomness),
        TweenKind.ShakeScale => target.ShakeScale(To, Duration, Vibrato, Randomness),
        _ => Way(
            () => target.Rect is { } rect ? new Vector3(rect.AnchoredPosition, target.LocalPosition.Z) : target.LocalPosition,
            value => Place(target, value)),
    };

    private ValueTween<Vector3> Way(Func<Vector3> get, Action<Vector3> set)
    {
        var way = Tweens.To(get, set, IsRelative ? get() + To : To, Duration);
        return IsFrom ? way.From() : way;
    }

    private Tween Tint(Visual? visual)
    {
        if (visual is null)
        {
            return Tweens.Run(Duration, static _ => { });
        }

        var tint = visual.ColorTo(Color, Duration);
        return IsFrom ? tint.From() : tint;
    }

    private static void Place(SceneObject target, Vector3 value)
    {
        if (target.Rect is { } rect)
        {
            rect.AnchoredPosition = new Vector2(value.X, value.Y);
        }
        else
        {
            target.LocalPosition = value;
        }
    }

    /// <summary>Angles between -180 and 180, so that a small turn to the other side is a short way.</summary>
    private static Vector3 Near(Vector3 degrees)
    {
        return new Vector3(One(degrees.X), One(degrees.Y), One(degrees.Z));

        static float One(float angle) => angle > 180 ? angle - 360 : angle;
    }

    private static float GetAlpha(SceneObject target) => target.Get<AlphaGroup>()?.Alpha ?? target.Get<Visual>()?.Alpha ?? 1;

    private static void SetAlpha(SceneObject target, float value)
    {
        if (target.Get<AlphaGroup>() is { } group)
        {
            group.Alpha = value;
        }
        else if (target.Get<Visual>() is { } visual)
        {
            visual.Alpha = value;
        }
    }

    private static float GetFill(SceneObject target) => target.Get<Slider>()?.Part ?? target.Get<Image>()?.Fill ?? 1;

    private static void SetFill(SceneObject target, float value)
    {
        if (target.Get<Slider>() is { } slider)
        {
            slider.Part = value;
        }
        else if (target.Get<Image>() is { } image)
        {
            image.Fill = value;
        }
    }
}
