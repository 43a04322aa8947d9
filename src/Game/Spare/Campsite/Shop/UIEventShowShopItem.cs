namespace Dusmere.Game;

/// <summary>Asks for the stall, opened at one of its entries.</summary>
public sealed class UIEventShowShopItem(int id) : BaseEvent
{
    public int Id { get; } = id;
}
