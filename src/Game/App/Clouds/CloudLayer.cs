namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>A sheet of clouds that slides in from outside the screen and back.</summary>
public sealed class CloudLayer : Component, IInterfaceElement
{
    private Vector3 closed;

    /// <summary>Way from its place over the screen to where it waits outside.</summary>
    public Vector3 Outside { get; set; }

    /// <summary>Part of the time that it waits before it moves.</summary>
    public float Late { get; set; }

    public void Close(float time) => Object.LocalMoveTo(closed, time * (1 - Late)).SetEase(Ease.OutSine).SetDelay(time * Late);

    public void Open(float time) => Object.LocalMoveTo(closed + Outside, time * (1 - Late)).SetEase(Ease.InSine).SetDelay(time * Late);

    protected override void OnCreated()
    {
        closed = Object.LocalPosition;
        Object.LocalPosition += Outside;
    }
}
