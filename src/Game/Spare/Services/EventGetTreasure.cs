namespace Dusmere.Events;

using Dusmere.Game;
using Item = QellData.Item;

/// <summary>The player wants to share a treasure from a star box.</summary>
public sealed class EventGetTreasure(Item aitem) : BaseEvent
{
    public Item Item { get; } = aitem;
}
