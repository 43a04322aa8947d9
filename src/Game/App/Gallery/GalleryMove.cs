namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>A movement that the gallery offers.</summary>
[Authored]
public sealed class GalleryMove
{
    public string State { get; set; } = "";

    public string Caption { get; set; } = "";
}
