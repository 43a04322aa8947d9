namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>One of a row that sags like a line: its child hangs the lower, the nearer it is to the middle.</summary>
public sealed class UIStarGuaSuo : Component, IInterfaceElement, IFrameHook
{
    public SceneObject Child { get; set; } = null!;

    /// <summary>How much higher it hangs a thousand units from the middle.</summary>
    public float a { get; set; } = 200;

    /// <summary>How far it sags in the middle.</summary>
    public float b { get; set; } = 20;

    public void OnFrame()
    {
        float x = (Object.LocalPosition.X + Object.Parent!.LocalPosition.X) / 1000;
        Child.LocalPosition = new Vector3(Child.LocalPosition.X, (a * x * x) - b, 0);
    }
}
