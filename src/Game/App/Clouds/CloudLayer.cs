namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>
/// A sheet of clouds that slides in from outside the screen and back. It counts from its anchor, so the window may change meanwhile.
/// </summary>
public sealed class CloudLayer : Component, IInterfaceElement
{
    private Vector2 closed;

    /// <summary>Way from its place over the screen to where it waits outside.</summary>
    public Vector2 Outside { get; set; }

    /// <summary>Part of the time that it waits before it moves.</summary>
    public float Late { get; set; }

    public void Close(float time) => Slide(closed, time).SetEase(Ease.OutSine);

    public void Open(float time) => Slide(closed + Outside, time).SetEase(Ease.InSine);

    protected override void OnCreated()
    {
        var rect = Object.GetOrAddRect();
        closed = rect.AnchoredPosition;
        rect.AnchoredPosition += Outside;
    }

    private Tween Slide(Vector2 place, float time) => Object.AnchoredMoveTo(place, time * (1 - Late)).SetDelay(time * Late);
}
