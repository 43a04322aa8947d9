namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>The colours of card frames by frame name, listed in the scene.</summary>
public sealed class CardFrameColorManager : RefSingleton<CardFrameColorManager>
{
    private static readonly Color Fallback = Color.Parse("A45A5F");

    public List<CardFramColor> Dic { get; set; } = [];

    public Color GetCardFrameColor(string framName) => Dic.Find(entry => entry.Name == framName)?.FramColor ?? Fallback;
}

[Authored]
public sealed class CardFramColor
{
    public string Name { get; set; } = "";

    public Color FramColor { get; set; } = Color.White;
}
