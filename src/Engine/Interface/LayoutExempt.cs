namespace Dusmere.Engine;

/// <summary>Keeps its object out of the layout group around it: backgrounds, marks.</summary>
public sealed class LayoutExempt : Component, IInterfaceElement;
