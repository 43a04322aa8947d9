/*
 * Supplies the steps of Stage4: a look at the monster's buffs, a window on its horror, and the
 * close. The first step raises GuideStopCardEvent with true as its window is filled and with false
 * when it ends, so the two must stay paired.
 */
namespace Dusmere.Guide;

using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.Guide.UI;

/// <summary>The player is to look at the monster's trick; the step ends when he looks away.</summary>
public sealed class GuideMonsterBuff : WindowStep<UI.GuideMonsterBuff>
{
    public override void End()
    {
        base.End();
        Raise(new GuideStopCardEvent(false));
    }

    /// <summary>
    /// Without the UI prefix the name would mean this step and not its window.
    /// </summary>
    protected override void Fill(UI.GuideMonsterBuff window, object? argument)
    {
        Debug.Log("#Guide#  GuideMonsterBuff");
        HideEsc();
        // Gathered once for both handlers; without a buff panel the list is empty, and pressing
        // still hides the tip.
        var icons = GameLoop.Current.Scenes.Find<BattleUI_MonsterBuff>()?.Object.GetAllBelow<BattleUI_BuffIcon>() ?? [];
        window.touchBtn.OnDown = () =>
        {
            icons.ForEach(static icon => icon.ShowBuffDoc());
            window.HideTip();
        };
        window.touchBtn.OnExit = () =>
        {
            icons.ForEach(static icon => icon.CloseDescription());
            TrueEnd();
        };
        Raise(new GuideStopCardEvent(true));
    }
}

public sealed class GuideMonsterHorror : WindowStep<GuideUIMonsterHorror>
{
    protected override void Fill(GuideUIMonsterHorror window, object? argument) => Debug.Log("#Guide#  GuideMonsterHorror");
}

public sealed class Step4End : ClosingStep
{
    public override void Start(object?[] paras)
    {
        Debug.Log("#Guide# Step4End");
        base.Start(paras);
    }
}
