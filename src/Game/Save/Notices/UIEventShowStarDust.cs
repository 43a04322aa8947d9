namespace Dusmere.Game;

/// <summary>Asks the screen to show star dust just gained.</summary>
public sealed class UIEventShowStarDust(int num) : BaseEvent
{
    public int Num { get; } = num;
}
