/*
 * Sets the rewards' background page in a run, naming no way out.
 */
namespace Dusmere.Game;

internal sealed class UIBattleClearBgSample : WindowSample<UIBattleClearBg>
{
    public override SampleStage Stage => SampleStage.Run;

    public override string? WayOut => null;
}
