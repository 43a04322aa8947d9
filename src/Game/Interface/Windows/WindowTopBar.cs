namespace Dusmere.Game;

/// <summary>The bar that the stack puts at the top of a window.</summary>
public enum WindowTopBar
{
    None = 0,
    Resource = 1,
    Title = 2,
    effects = 3,
    ActionTitle = 4,
}
