namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Nothing but a place for one piece, and a way out.</summary>
[TemplatePath("PopWindow/PieceStand")]
public sealed class PieceStand : PopupWindow
{
    public PieceStand() => isOpaque = false;

    public SceneObject Stand { get; set; } = null!;
}
