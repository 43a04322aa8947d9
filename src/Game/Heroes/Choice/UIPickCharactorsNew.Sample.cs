namespace Dusmere.Game;

internal sealed class UIPickCharactorsNewSample : WindowSample<UIPickCharactorsNew>
{
    public override SampleStage Stage => SampleStage.Camp;
}
