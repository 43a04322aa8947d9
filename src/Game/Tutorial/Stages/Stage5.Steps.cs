/*
 * Supplies the steps of Stage5, from the second win to the health pool. Two of them steer the
 * player as well: GuideLelupSucceed leads him to the pool, and GuideUseHealthPool points at the
 * third monster once its text is read.
 */
namespace Dusmere.Guide;

using Dusmere.Game;
using Dusmere.Guide.UI;

public sealed class BackToExplore : DialogStep<GuideUiTipSecondWin>
{
    public override void Start(object?[] paras)
    {
        HideEsc();
        base.Start(paras);
    }
}

public sealed class GuideLevelUp : WindowStep<GuideUiTipLevelUp>
{
    public override void End()
    {
        Debug.Log("#Guide# GuideLevelUp End!");
        base.End();
    }

    protected override void Fill(GuideUiTipLevelUp window, object? argument) => Debug.Log("#Guide# GuideLevelUp Start!");
}

public sealed class GuideGetNewSkill : PressStep<GuideUIGetNewSkill>;

public sealed class GuideLelupSucceed(Stage5 stage) : DialogStep<GuideUiLvlupSuccess>
{
    public override void Start(object?[] paras)
    {
        // Set off before the dialogue opens, not after it is read as in TipBossBar.
        stage.LeadTo(GuideCells.Pool);
        base.Start(paras);
    }
}

public sealed class GuideHealthPoolHead : PressStep<GuideUIHealthPoolHead>;

public sealed class GuideUseHealthPool(Stage5 stage) : DialogStep<GuideUiUseHealthPool>
{
    protected override void OnRead()
    {
        base.OnRead();
        stage.PointAt(GuideCells.ThirdMonster);
    }
}

public sealed class Stage5End : ClosingStep;
