namespace Dusmere.Game;

using Dusmere.Engine;

public sealed partial class PlayerGuideManager
{
    /// <summary>For a hint that notes its point by itself, or never.</summary>
    public void showHint(Template? template, string? PointName) => Make("提示信息:", template, PointName);
}
