/*
 * Moves from the second win to the pool on a chain of events, each tied to the step it may leave.
 * The reward starts step 0, the level step 1, the new skill step 2, the end of the rewards step 3,
 * the pool's head step 4 and the pool itself step 5.
 */
namespace Dusmere.Guide;

using Dusmere.Game;

/// <summary>After the second win: a level, a skill, and the pool.</summary>
public sealed class Stage5 : MapStage
{
    public override void Init()
    {
        Debug.Log("Guide: Stage5 Init!");
        base.Init();
        NextOn<GuideEventBattleReward>(NotBegun);
        NextOn<GuideEventLevelUp>(0);
        NextOn<GuideEventGetNewSkill>(1, static skill => skill.Button);
        NextOn<GuideEventRewardOver>(2);
        On<GuideEventShowMonsterHead>(OnHead);
        On<GuideEventShowHealthPool>(pool =>
        {
            Debug.Log($"#Guide# OnGuideEventShowHealthPool {pool.CloseEvent} {pool.GetEvent}");
            NextFrom(4);
        });
    }

    protected override IGuideStep[] MakeSteps() =>
    [
        new BackToExplore(), new GuideLevelUp(), new GuideGetNewSkill(), new GuideLelupSucceed(this), new GuideHealthPoolHead(),
        new GuideUseHealthPool(this), new Stage5End(),
    ];

    private void OnHead(GuideEventShowMonsterHead head)
    {
        Debug.Log("#Guide# OnGuideEventShowMonsterHead ");
        // Clears the pointer for whichever head shows; only the pool's moves the guide on.
        PointAt(null);
        if (head.Cell == GuideCells.Pool)
        {
            NextFrom(3, head.Trans);
        }
    }
}
