namespace Dusmere.Game;

using Dusmere.QellData;

/// <summary>Asks for the slip over a monster or a building; nothing happens for other cells.</summary>
public sealed class UIEventShowTargetHead(GridData target) : BaseEvent
{
    public GridData Target { get; } = target;
}
