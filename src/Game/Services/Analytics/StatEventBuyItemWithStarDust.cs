namespace Dusmere.Analytics;

using Dusmere.Game;

/// <summary>An item was bought with star dust.</summary>
public sealed class StatEventBuyItemWithStarDust(QellData.Item item, int starDust) : BaseEvent
{
    public QellData.Item Item { get; } = item;

    public int StarDust { get; } = starDust;
}
