/*
 * Draws small decorative effects on the interface. UIParticleEffect makes a short-lived copy of
 * its effect at each press and at intervals during a drag. ClickEffect plays a single ring and
 * destroys its own object. SpawnBubbleEffect instead makes its copies once and reuses them in
 * endless routines, moving each to a randomly picked child's place every round.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

/// <summary>One ring that grows, fades and is gone.</summary>
public sealed class ClickEffect : Component, IInterfaceElement
{
    public Image? image { get; set; }

    protected override void OnStarted()
    {
        Object.LocalAngles = new Vector3(0, 0, ShowRandom.Current.Range(0f, 360f));
        Object.LocalScale = Vector3.Zero;
        Object.ScaleTo(1, 0.6f);
        // Each step starts when the one before completes: 0.4 s in, 0.3 s out, then the object is
        // destroyed. The growth of 0.6 s therefore ends before the ring is gone.
        image?.FadeTo(1, 0.4f).OnComplete(() => image.FadeTo(0, 0.3f).OnComplete(Object.Destroy));
    }
}

/// <summary>Leaves an effect at each press, and along each drag.</summary>
public sealed class UIParticleEffect : Component, IFrameHook, IDrag, IInterfaceElement
{
    private const float Depth = 80;
    private float deltaTime;

    public SceneObject? effect { get; set; }

    public float dragDelay { get; set; } = 0.1f;

    public void OnFrame()
    {
        if (Input.Current.Pointer.WentDown)
        {
            Show(Input.Current.Pointer.Position);
        }
    }

    public void OnDrag(PointerEvent pointer)
    {
        deltaTime += Time.Delta;
        if (deltaTime >= dragDelay)
        {
            // Subtracting keeps the surplus for the next interval: at 0.03 s a call and a delay of
            // 0.1, the fourth call reaches 0.12, shows one effect and leaves 0.02.
            deltaTime -= dragDelay;
            Show(pointer.Position);
        }
    }

    private void Show(Vector2 point)
    {
        if (effect is not null && Camera.Main is { } camera)
        {
            var copy = UIExtern.AddPrefabChild(Object, effect);
            copy.Position = camera.ScreenToWorld(new Vector3(point, Depth));
            copy.Destroy(1);
        }
    }
}

/// <summary>A few things that keep popping up at the places of its children.</summary>
public sealed class SpawnBubbleEffect : Component, IInterfaceElement
{
    private SceneObject[] targets = [];

    public List<SceneObject> particleTemplates { get; set; } = [];

    public int maxParticleCount { get; set; }

    /// <summary>Stretches all waits.</summary>
    public float delay { get; set; } = 1;

    public float waitTimeMin { get; set; } = 1;

    public float waitTimeMax { get; set; } = 2;

    protected override void OnStarted()
    {
        // Read once, so children added later are not used as places.
        targets = [.. Object.Children];
        for (int i = 0; i < maxParticleCount && particleTemplates.Count > 0 && targets.Length > 0; i++)
        {
            var template = particleTemplates[i % particleTemplates.Count];
            // Starts lie 0.1 s apart, so the copies don't pulse in step. The template is declared
            // inside the loop, which lets each delayed call keep its own.
            TimerManager.Instance.addDelayTimerf(i * 0.1f, _ => StartRoutine(Pop(template.Copy(targets[0]))), this);
        }
    }

    private IEnumerator<Wait> Pop(SceneObject particle)
    {
        particle.SetActive(true);
        var image = particle.Get<Image>();
        while (true)
        {
            particle.Position = targets[ShowRandom.Current.Range(0, targets.Length)].Position;
            // Shrinking takes 0.8 s and the wait below may be shorter, so tweens left from the
            // last round are ended before new ones start.
            particle.CompleteTweens(withCallbacks: false);
            image?.FadeTo(1, 0.1f);
            particle.ScaleTo(2, 0.2f);
            yield return Wait.Seconds(0.2f);
            image?.FadeTo(0, 0.8f);
            particle.ScaleTo(0, 0.8f);
            // Only this wait is multiplied by delay, not the 0.2 s of growth; with the defaults a
            // round lasts 1.2 to 2.2 s.
            yield return Wait.Seconds(ShowRandom.Current.Range(waitTimeMin, waitTimeMax) * delay);
        }
    }
}
