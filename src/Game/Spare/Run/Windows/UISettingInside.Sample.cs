/*
 * Presents UISettingInside as a window sample in the run stage.
 */
namespace Dusmere.Game;

internal sealed class UISettingInsideSample : WindowSample<UISettingInside>
{
    public override SampleStage Stage => SampleStage.Run;
}
