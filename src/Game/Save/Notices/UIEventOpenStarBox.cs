namespace Dusmere.Game;

/// <summary>Asks the screen to open a star box of a kind.</summary>
public sealed class UIEventOpenStarBox(int boxType) : BaseEvent
{
    public int BoxType { get; } = boxType;
}
