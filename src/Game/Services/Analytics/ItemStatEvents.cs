namespace Dusmere.Game;

using Dusmere.ProtoConfig;

/// <summary>An account item is used.</summary>
public sealed class StatEventUseItem(QellData.Item item) : BaseEvent
{
    public QellData.Item Item { get; } = item;
}

/// <summary>An entry of the campsite's shop was bought with star dust.</summary>
public sealed class StatEventBuyShopItemWithDust(NewShopItem config, int num, int starDust) : BaseEvent
{
    public NewShopItem Config { get; } = config;

    public int Num { get; } = num;

    public int StarDust { get; } = starDust;
}
