namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>Keeps a red dot at its own width, however its parent is stretched or mirrored.</summary>
public sealed class RedPointAssist : Component, IFrameHook, IInterfaceElement
{
    private float originScaleX = 2;

    public void OnFrame()
    {
        float above = Object.Parent?.LocalScale.X ?? 1;
        float target = above == 0 ? originScaleX : originScaleX / above;
        if (MathF.Abs(Object.LocalScale.X - target) >= 0.001f)
        {
            Object.LocalScale = Object.LocalScale with { X = target };
        }
    }

    protected override void OnStarted() => originScaleX = Object.LocalScale.X;
}
