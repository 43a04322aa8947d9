namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Where the hero stands, or is walking to.</summary>
public sealed class CampsiteMapdata
{
    public List<int> PlayerPosX { get; set; } = [];

    public int PlayerPosY { get; set; } = 16;

    public CampsiteNode? PlayerNode { get; set; }
}
