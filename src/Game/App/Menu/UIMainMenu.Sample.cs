/*
 * The title screen's sample, opened unfilled on the camp stage.
 */
namespace Dusmere.Game;

internal sealed class UIMainMenuSample : WindowSample<UIMainMenu>
{
    public override SampleStage Stage => SampleStage.Camp;
}
