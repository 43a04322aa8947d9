namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Marks the canvas of a scene's own interface, which takes no pointer while a window covers it.</summary>
public class MainUI : Component, IInterfaceElement
{
}
