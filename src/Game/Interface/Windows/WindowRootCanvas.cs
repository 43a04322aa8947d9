namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>On the root object that the stack makes for each window.</summary>
public sealed class WindowRootCanvas : Component, IInterfaceElement
{
    public Canvas? canvas { get; set; }

    /// <summary>The window that lies on this canvas.</summary>
    public Window? Window { get; set; }
}
