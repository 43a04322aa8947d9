namespace Dusmere.Engine;

using System;
using System.Collections.Generic;
using System.Numerics;
using System.Text;

/// <summary>
/// Plays a <see cref="Film"/> into a picture that any <see cref="RawImage"/> can show. The film is a little stage of its own, far
/// below the scene, with its own camera.
/// </summary>
public sealed class FilmPlayer : Component, IFrameHook
{
    public const int FramesPerSecond = 30;

    private const int StageLayer = 14;
    private const float UnitsInSpace = 100;
    private static readonly Vector3 StagePlace = new(0, -5000, 0);

    private readonly List<(FilmPart Part, SceneObject Object)> actors = [];
    private Film? film;
    private SceneObject? stage;
    private Camera? camera;
    private bool isPlaying;
    private bool isStopDue;

    /// <summary>Raised once when playing ends: at the end of a film that does not loop, or after it was switched off.</summary>
    public event Action? Stopped;

    /// <summary>Turns the keys of texts into the words to show.</summary>
    public Func<string, string>? Translate { get; set; }

    /// <summary>Where the film is seen; none while no film is loaded.</summary>
    public PictureTarget? Picture { get; private set; }

    public bool IsLooping { get; set; }

    public bool IsPlaying
    {
        get => isPlaying;
        set
        {
            isStopDue |= isPlaying && !value;
            isPlaying = value && film is not null;
        }
    }

    public float Time { get; set; }

    public int Frame
    {
        get => (int)(Time * FramesPerSecond);
        set => Time = (float)value / FramesPerSecond;
    }

    /// <summary>Seconds of the loaded film; 0 without one.</summary>
    public float Length => film?.Length ?? 0;

    /// <summary>Takes a film from the bytes of its file. False, with a line in the log, when there is nothing to play in them.</summary>
    public bool Load(byte[]? file, string name = "film")
    {
        Unload();
        if (file is null)
        {
            return false;
        }

        try
        {
            film = Film.Read(name, Encoding.UTF8.GetString(file).TrimStart('\uFEFF'));
        }
        catch (FormatException problem)
        {
            EngineLog.Error(problem.Message);
            return false;
        }

        BuildStage(film);
        Show();
        return true;
    }

    public void Unload()
    {
        isPlaying = false;
        film = null;
        Time = 0;
        actors.Clear();
        stage?.Destroy();
        stage = null;
        camera = null;
        Picture?.Dispose();
        Picture = null;
    }

    public void OnFrame()
    {
        if (isPlaying && film is not null)
        {
            Time += Object.Loop.Clock.UnscaledDelta;
            if (Time >= film.Length)
            {
                Time = IsLooping ? Time % film.Length : film.Length;
                IsPlaying = IsLooping;
            }

            Show();
        }

        if (isStopDue)
        {
            isStopDue = false;
            Stopped?.Invoke();
        }
    }

    protected internal override void OnDestroyed() => Unload();

    private void BuildStage(Film film)
    {
        stage = new SceneObject("Film") { LocalPosition = StagePlace };
        camera = new SceneObject("Camera", stage).Add<Camera>();
        camera.Mask = 1u << StageLayer;
        camera.Order = -100;
        camera.IsFlat = true;
        camera.Background = film.Back;
        camera.Target = Picture = new PictureTarget(film.Size.Width, film.Size.Height);
        for (int i = 0; i < film.Parts.Length; i++)
        {
            var part = film.Parts[i];
            var actor = new SceneObject(part.Kind, stage) { Layer = StageLayer };
            var visual = AddVisual(actor, part);
            visual.Order = i;
            if (part.Color is { } color)
            {
                visual.Color = Color.Parse(color);
            }

            actors.Add((part, actor));
        }
    }

    private Visual AddVisual(SceneObject actor, FilmPart part)
    {
        switch (part.Kind)
        {
            case "picture":
                int slash = part.Content.LastIndexOf('/');
                var picture = actor.Add<Picture>();
                picture.Shadow = part.Shadow;
                picture.Sprite = SpriteSets.Current.Get(part.Content[..Math.Max(slash, 0)], part.Content[(slash + 1)..]);
                return picture;
            case "figure":
                var figure = actor.Add<Figure>();
                figure.Plan = Figures.Current.Find(part.Content);
                return figure;
            default:
                var text = actor.Add<SceneText>();
                text.Text = Translate?.Invoke(part.Content) ?? part.Content;
                return text;
        }
    }

    /// <summary>Puts everything where it belongs at this time: a film can be looked at from any point on.</summary>
    private void Show()
    {
        foreach ((var part, var actor) in actors)
        {
            actor.SetActive(Time >= part.From && Time < part.Until);
            if (!actor.IsActive)
            {
                continue;
            }

            var pose = part.At(Time);
            actor.LocalPosition = new Vector3(pose.X, pose.Y, 0) / UnitsInSpace;
            actor.LocalAngles = new Vector3(0, 0, -pose.Turn);
            actor.LocalScale = new Vector3(pose.Wide, pose.Tall, 1) * part.Size;
            actor.Get<Visual>()!.Alpha = pose.Alpha;
            if (actor.Get<Figure>() is { Plan: { } plan } figure)
            {
                Pose(figure, plan, part);
            }
        }

        var view = film!.Camera.At(Time);
        camera!.Object.LocalPosition = new Vector3(view.X / UnitsInSpace, view.Y / UnitsInSpace, -10);
        camera.FlatHeight = film.Size.Height / UnitsInSpace / MathF.Max(view.Tall, 0.01f);
    }

    private void Pose(Figure figure, FigurePlan plan, FilmPart part)
    {
        var clip = plan.FindClip(Animator.DefaultState);
        float start = 0;
        foreach ((float time, string state) in part.States)
        {
            if (Time >= time && plan.FindClip(state) is { } found && (found.End != ClipEnd.Rest || Time < time + found.Length))
            {
                clip = found;
                start = time;
            }
        }

        if (clip is not null)
        {
            float time = Time - start;
            plan.Pose(clip, clip.End == ClipEnd.Loop ? time % clip.Length : MathF.Min(time, clip.Length), figure.Pose);
        }
    }
}
