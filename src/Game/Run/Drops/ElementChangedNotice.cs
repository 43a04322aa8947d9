namespace Dusmere.Game;

/// <summary>An exchange of elements has brought this one.</summary>
public sealed class ElementChangedNotice(ElementType element) : Notice
{
    public ElementType Element { get; } = element;
}
