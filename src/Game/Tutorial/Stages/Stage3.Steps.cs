/*
 * Supplies the steps of Stage3; two of them also send the player on once they are done, TipBossBar
 * to the chest and GuideGetChestItem to the second monster.
 */
namespace Dusmere.Guide;

using Dusmere.Guide.UI;

public sealed class TipFirstWin : DialogStep<GuideTipFirstWin>
{
    public override void Start(object?[] paras)
    {
        HideEsc();
        base.Start(paras);
    }
}

public sealed class TipBossBar(Stage3 stage) : DialogStep<GuideBossBar>
{
    protected override void OnRead()
    {
        base.OnRead();
        stage.LeadTo(GuideCells.Chest);
    }
}

public sealed class TipOpenChest : PressStep<GuidetipOpenChest>;

public sealed class GuideGetChestItem(Stage3 stage) : PressStep<GuideUISelectChestItem>
{
    public override void End()
    {
        base.End();
        // Stage3.OnHead takes this pointer away again when the monster's head shows.
        stage.PointAt(GuideCells.SecondMonster);
    }
}

public sealed class TipMonster2 : DialogStep<GuideUITipMonster2>;

public sealed class Stage3End : ClosingStep;
