namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A place in the layout that all pages share; each page puts its own prop of that kind there.</summary>
public sealed class PageProp : Picture
{
    /// <summary>The place in <see cref="BookPage.Props"/>.</summary>
    public int Kind { get; set; }
}
