/*
 * Fills the window with made-up amounts, to show it without a conversion.
 */
namespace Dusmere.Game;

internal sealed class UINoticeUpgradeOldDataSample : WindowSample<UINoticeUpgradeOldData>
{
    protected override void Fill(UINoticeUpgradeOldData window) => window.Converted = new(128000, 1200, [340, 260, 180, 420], 900, 150);
}
