namespace Dusmere.Guide;

using Dusmere.Game;

/// <summary>After the first win: the boss's bar, a chest, and the next monster.</summary>
public sealed class Stage3 : MapStage
{
    public override void Init()
    {
        Debug.Log("Guide: step3 Init!");
        base.Init();
        NextOn<GuideEventBattleReward>(NotBegun);
        On<GuideEventBossBarShow>(_ =>
        {
            Debug.Log("#Guide# OnGuideEventBossBarShow !");
            NextFrom(0);
        });
        On<OnGeneratePath>(OnWalk);
        On<GuideEventShowMonsterHead>(OnHead);
        NextOn<GuideEventShowChestPanel>(2, static chest => chest.TargetButton);
    }

    protected override IGuideStep[] MakeSteps() =>
        [new TipFirstWin(), new TipBossBar(this), new TipOpenChest(), new GuideGetChestItem(this), new TipMonster2(), new Stage3End()];

    // On the last stretch to the chest no click leads him past it. Only a walk's end frees him again, so it must be one.
    private void OnWalk(OnGeneratePath walk)
    {
        if (CurrentStep == 1 && walk.Node == GuideCells.Chest && walk.Node != MapGenerator.Instance!.Visit.Here)
        {
            Raise(new GuideEventStopFindPath(true));
        }
    }

    private void OnHead(GuideEventShowMonsterHead head)
    {
        if (CurrentStep == (head.Cell == GuideCells.Chest ? 1 : 3))
        {
            PointAt(null);
            NextStep(head.Trans);
        }
    }
}
