namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Shows the hint of a point when its screen starts.</summary>
public sealed class PlayerGuideHookUI : Component
{
    public string PointName { get; set; } = "";

    protected override void OnStarted() => PlayerGuideManager.Instance.showGuidePrefab(PointName, "PlayerGuide_GameStart");
}
