/*
 * Feeds the fusion window two card ids from the default config; OnBack there does nothing until
 * BtnClose is active.
 */
namespace Dusmere.Game;

internal sealed class UIKeyCardCompoundPanelSample : PromptSample<UIKeyCardCompoundPanel>
{
    public override string? WayOut => null;

    public override bool StaysAtBackKey => true;

    protected override Prompt MakePrompt() =>
        new KeyCardFusionNotice(Tables.defaultConfig.BrokenHeartModeKeyCardId, Tables.defaultConfig.BrokenHeartModeKeyCardAdvancedId);
}
