namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

/// <summary>
/// Shows effects of the scene inside the interface: one living copy of each template, far away from everything else, filmed by a
/// camera of its own. It goes with the last picture that shows it.
/// </summary>
public sealed class FxManager : BehaviourSingleton<FxManager>
{
    private readonly Dictionary<SceneObject, Entry> fxs = [];
    private int index;

    public PictureTarget GetFX(SceneObject fx, SceneObject user)
    {
        if (!fxs.TryGetValue(fx, out var entry))
        {
            var copy = fx.Copy(Object);
            copy.Position = new Vector3(10000 + (index++ * 100));
            copy.SetActive(true);
            fxs[fx] = entry = new Entry(copy);
        }

        entry.Users.Add(user);
        var effect = entry.Copy.GetOrAdd<UIFXObj>();
        if (user.Rect is { Width: >= 1, Height: >= 1 } rect)
        {
            // Twice as fine as the image that came last, so that it stays sharp in a large window.
            effect.Resize((int)rect.Width * 2, (int)rect.Height * 2);
        }

        return effect.GetTex();
    }

    public void RemoveFX(SceneObject fx, SceneObject user)
    {
        if (fxs.TryGetValue(fx, out var entry) && entry.Users.Remove(user) && entry.Users.Count == 0)
        {
            fxs.Remove(fx);
            entry.Copy.Destroy();
        }
    }

    private sealed class Entry(SceneObject copy)
    {
        public SceneObject Copy { get; } = copy;

        public HashSet<SceneObject> Users { get; } = [];
    }
}

/// <summary>An effect with a camera that films it into a picture.</summary>
public sealed class UIFXObj : Component
{
    private PictureTarget? tex;

    public int tex_width { get; set; } = 256;

    public int tex_height { get; set; } = 256;

    /// <summary>The template has set the camera up, except for its target.</summary>
    public bool preSetCamera { get; set; }

    public Camera? _camera { get; set; }

    /// <summary>
    /// Half the size of the box that the camera shows. A picture of another shape shows more beside it, and stretches nothing.
    /// </summary>
    public Vector3 fixedBound { get; set; } = new(1, 1, 9);

    public Vector3 fixedBoundCentre { get; set; }

    public PictureTarget GetTex()
    {
        if (tex is null)
        {
            tex = new PictureTarget(tex_width, tex_height);
            Fresh();
        }

        return tex;
    }

    public void Resize(int width, int height)
    {
        (tex_width, tex_height) = (width, height);
        if (tex is not null)
        {
            tex.Resize(width, height);
            Fresh();
        }
    }

    public void Fresh()
    {
        if (preSetCamera && _camera is not null)
        {
            _camera.Target = tex;
            _camera.Object.SetActive(true);
            return;
        }

        _camera ??= (Object.Find("fxCamera") ?? new SceneObject("fxCamera", Object)).GetOrAdd<Camera>();
        _camera.Object.LocalPosition = fixedBoundCentre with { Z = -fixedBound.Z - 1 };
        _camera.IsFlat = true;
        _camera.FlatHeight = 2 * MathF.Max(fixedBound.Y, fixedBound.X * tex_height / tex_width);
        _camera.Far = fixedBoundCentre.Z + fixedBound.Z + 2;
        _camera.Target = tex;
    }

    protected override void OnStarted() => GetTex();

    protected override void OnDestroyed() => tex?.Dispose();
}

/// <summary>A picture of the interface that shows an effect.</summary>
public sealed class FxImage : RawImage
{
    private SceneObject? shown;

    public SceneObject? Target { get; set; }

    public void SetTarget(SceneObject? target)
    {
        if (target is not null)
        {
            Target = target;
            Show();
        }
    }

    protected override void OnStarted() => Show();

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        GiveBack();
    }

    private void Show()
    {
        GiveBack();
        if (Target is not null)
        {
            shown = Target;
            Picture = FxManager.Instance.GetFX(Target, Object);
        }
    }

    private void GiveBack()
    {
        if (shown is not null && GameLoop.Current.Scenes.Find<FxManager>() is { } manager)
        {
            manager.RemoveFX(shown, Object);
        }

        shown = null;
    }
}
