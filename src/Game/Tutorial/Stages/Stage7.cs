/*
 * Shows the level tip on GuideEventLevelUp and the boss tip on the spawn broadcast, which is tied
 * to step 0 and so counts only once the level tip has begun.
 */
namespace Dusmere.Guide;

using Dusmere.Game;

/// <summary>After the third win: another level, and the boss wakes.</summary>
public sealed class Stage7 : MapStage
{
    public override void Init()
    {
        base.Init();
        NextOn<GuideEventLevelUp>(NotBegun);
        DataChangeBroadcast.Instance.Subscribe(DataChangeType.OnSpawnBoss, OnSpawnBoss);
    }

    public override void UnInit()
    {
        base.UnInit();
        // Subscribed by hand and not through On, so it must be taken back by hand.
        DataChangeBroadcast.Instance.Unsubscribe(DataChangeType.OnSpawnBoss, OnSpawnBoss);
    }

    protected override IGuideStep[] MakeSteps() => [new GuidePlayerLevel3(), new GuideStepShowBoss(), new Stage7End()];

    private void OnSpawnBoss(DataChangeType type, object[] args) => NextFrom(0);
}
