namespace Dusmere.Engine;

using System;
using System.Collections.Generic;

/// <summary>
/// Plays the states of the <see cref="Figure"/> on or below its object. A state runs to its end and then gives way to the
/// resting one; marked moments call methods of this object's components by name. Switching the component off stops time.
/// </summary>
public sealed class Animator : Component, IFrameHook
{
    public const string DefaultState = "Idle";

    /// <summary>Seconds in which one movement flows into the next.</summary>
    private const float BlendTime = 0.08f;

    private readonly HashSet<string> switches = new(StringComparer.Ordinal);
    private Figure? figure;
    private JointPose[] leaving = [];
    private FigureClip? clip;
    private FigureClip? resting;
    private bool isEntered;
    private float time;
    private float blended = BlendTime;
    private int nextEvent;
    private int plays;

    /// <summary>Raised with the name of a state that begins.</summary>
    public event Action<string>? Entered;

    /// <summary>Raised with the name of a state that was left, at its end or because another was played.</summary>
    public event Action<string>? Left;

    public float Speed { get; set; } = 1;

    /// <summary>Name of the state that is playing; empty without a figure.</summary>
    public string State => clip?.Name ?? "";

    /// <summary>Seconds of the current state at speed 1.</summary>
    public float Length => clip?.Length ?? 0;

    /// <summary>How far the current round of the state has come; beyond 1 when its last picture is held.</summary>
    public float NormalizedTime => clip is { Length: > 0 } ? time / clip.Length : 1;

    public IReadOnlyList<FigureClip> Clips => FigureOrNone?.Plan?.Clips ?? [];

    private Figure? FigureOrNone => figure.IsAlive() ? figure : figure = Object.GetBelow<Figure>(includeHidden: true);

    public bool HasState(string state) => FigureOrNone?.Plan?.FindClip(state) is not null;

    /// <summary>
    /// Starts a state from its beginning, also the one that is playing. A state that the figure has not got changes nothing.
    /// </summary>
    public void Play(string state)
    {
        if (FigureOrNone?.Plan?.FindClip(state) is { } found)
        {
            if (found is { End: ClipEnd.Loop, While: null })
            {
                resting = found;
            }

            Start(found);
        }
    }

    public void Play(string state, float speed)
    {
        Speed = speed;
        Play(state);
    }

    /// <summary>Switches states that hold as long as a condition does, such as "Run".</summary>
    public void SetBool(string name, bool value)
    {
        if ((value ? switches.Add(name) : switches.Remove(name)) && clip is not null && (clip == resting || clip.While == name))
        {
            var wanted = Resting();
            if (wanted is not null && wanted != clip)
            {
                Start(wanted);
            }
        }
    }

    public void OnFrame()
    {
        if (FigureOrNone is not { Plan: not null } target)
        {
            return;
        }

        if (clip is null || target.Plan.FindClip(clip.Name) != clip)
        {
            // The figure came late or was exchanged for another.
            resting = null;
            if (Resting() is not { } first)
            {
                return;
            }

            Start(first);
        }

        blended += Time.Delta;
        Advance(Time.Delta * Speed);
        Show(target);
    }

    protected internal override void OnCreated()
    {
        if (Resting() is { } first && clip is null)
        {
            Start(first);
        }
    }

    /// <summary>The state to be in when nothing else plays.</summary>
    private FigureClip? Resting()
    {
        if (FigureOrNone?.Plan is not { } plan)
        {
            return null;
        }

        if (switches.Count > 0)
        {
            foreach (var held in plan.Clips)
            {
                if (held.While is { } name && switches.Contains(name))
                {
                    return held;
                }
            }
        }

        return resting ??= plan.FindClip(DefaultState);
    }

    private void Start(FigureClip next)
    {
        string? left = isEntered ? clip!.Name : null;
        var pose = figure!.Pose;
        if (leaving.Length != pose.Length)
        {
            leaving = new JointPose[pose.Length];
        }

        // From a state that nobody has seen there is nothing to flow from: what pops up from the page begins flat.
        pose.CopyTo(leaving);
        blended = clip is null || time == 0 || !figure.IsOn ? BlendTime : 0;
        clip = next;
        time = 0;
        Show(figure);
        nextEvent = 0;
        isEntered = false;

        // Whoever hears of the end may play something else at once: that then counts.
        int play = ++plays;
        if (left is not null)
        {
            EngineLog.TellAll(Left, left);
        }

        if (play == plays)
        {
            isEntered = true;
            EngineLog.TellAll(Entered, next.Name);
        }
    }

    private void Advance(float seconds)
    {
        int play = plays;
        time += seconds;
        while (play == plays)
        {
            var now = clip!;
            bool isRepeating = now.End == ClipEnd.Loop && (now.While is null || switches.Contains(now.While));
            float round = isRepeating && now.Length > 0 ? MathF.Floor(time / now.Length) * now.Length : 0;
            if (isRepeating && round > 0)
            {
                RunEvents(now, now.Length, play);
                time -= round;
                nextEvent = 0;
                continue;
            }

            RunEvents(now, time, play);
            if (play == plays && !isRepeating && now.End != ClipEnd.Hold && time >= now.Length && Resting() is { } rest)
            {
                Start(rest);
            }

            return;
        }
    }

    private void RunEvents(FigureClip now, float until, int play)
    {
        while (play == plays && nextEvent < now.Events.Count && now.Events[nextEvent].Time <= until)
        {
            var moment = now.Events[nextEvent++];
            if (moment.IsSound)
            {
                Audio.Current.Play(moment.Call);
            }
            else
            {
                Object.Send(moment.Call, moment.Argument);
            }
        }
    }

    private void Show(Figure target)
    {
        var pose = target.Pose;
        target.Plan!.Pose(clip!, MathF.Min(time, clip!.Length), pose);
        if (blended < BlendTime && leaving.Length == pose.Length)
        {
            for (int i = 0; i < pose.Length; i++)
            {
                pose[i] = JointPose.Lerp(leaving[i], pose[i], blended / BlendTime);
            }
        }
    }
}
