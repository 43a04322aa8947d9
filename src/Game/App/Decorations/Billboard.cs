namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Shows its face to the main camera in every frame.</summary>
public sealed class Billboard : Component, ILateFrameHook
{
    public void OnLateFrame()
    {
        if (Camera.Main is { } camera)
        {
            Object.LookAt((2 * Object.Position) - camera.Object.Position);
        }
    }
}
