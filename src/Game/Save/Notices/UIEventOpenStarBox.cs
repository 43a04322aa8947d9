namespace Dusmere.Game;

/// <summary>Asks the screen to show what a star box has just given.</summary>
public sealed class UIEventOpenStarBox(int boxType, ProtoConfig.Item item) : BaseEvent
{
    public int BoxType { get; } = boxType;

    public ProtoConfig.Item Item { get; } = item;
}
