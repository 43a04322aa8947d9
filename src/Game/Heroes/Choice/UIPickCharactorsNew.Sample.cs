/*
 * Readies the camp for a sample of the hero choice by raising a close click, then sending the
 * camera to the hero stage.
 */
namespace Dusmere.Game;

internal class UIPickCharactorsNewSample : WindowSample<UIPickCharactorsNew>
{
    public override SampleStage Stage => SampleStage.Camp;

    protected override void Prepare()
    {
        EventCenter.instance.Raise(new CampEventCloseClick());
        EventCenter.instance.Raise(new CampEventSetCampCamera(CampsiteCameraType.SelectHero));
    }
}
