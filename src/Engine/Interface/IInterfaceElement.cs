namespace Dusmere.Engine;

/// <summary>A component that lives on a rectangle: templates give its object one.</summary>
public interface IInterfaceElement
{
}
