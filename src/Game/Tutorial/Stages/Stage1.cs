/*
 * Runs the first walk on the map with the modules of WorldUI hidden. The hero is held still while
 * the camera starts to track him, its stop frees him and starts step 0, and steps 2 and 3 follow
 * on the monster events.
 */
namespace Dusmere.Guide;

using Dusmere.Game;

/// <summary>The first walk, up to the first monster.</summary>
public sealed class Stage1 : MapStage
{
    public override void Init()
    {
        base.Init();
        WorldUI.IsHideAllModule = true;
        On<CameraStartTrackPlayer>(_ => HoldHero(true));
        On<CamerStopTrackPlayer>(_ =>
        {
            // Must come before NextFrom: HoldHero acts only while no step has begun, so afterwards
            // the hero would stay held.
            HoldHero(false);
            NextFrom(NotBegun);
        });
        NextOn<GuideShowMonster>(1, static shown => shown.Node);
        NextOn<GuideEventShowMonsterHead>(2, static head => head.Trans);
    }

    public override void UnInit()
    {
        base.UnInit();
        WorldUI.IsHideAllModule = false;
    }

    protected override IGuideStep[] MakeSteps() => [new FirstExplore(), new GuideMove(this), new FirstMonster(), new GuideFight()];

    private void HoldHero(bool isHeld)
    {
        if (CurrentStep == NotBegun)
        {
            Raise(new GuideEventStopFindPath(isHeld));
        }
    }
}
