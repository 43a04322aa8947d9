/*
 * Supplies the steps of Stage6: three on the skill, then a detour at the end of the turn through
 * the deck and the grave. GuideBlockEndTurn swaps the button's handlers for NextStep,
 * GuidePlayerDeckZone leads on to GuidePlayerGraveZone, and that one clicks the button in code to
 * end the turn after all.
 */
namespace Dusmere.Guide;

using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.Guide.UI;

public sealed class GuidePlayerTipBattleSkill : DialogStep<GuideUIStage6PlayerDialog1>
{
    public override void End()
    {
        Debug.Log("#Guide# GuidePlayerTipBattleSkill End");
        base.End();
        GuideManager.Instance.NextStep();
    }
}

public sealed class GuidePlayerTipBattleSkill2 : DialogStep<GuideUIStage6PlayerDialog2>
{
    public override void Start(object?[] paras)
    {
        Debug.Log("#Guide# GuidePlayerTipBattleSkill2 start");
        base.Start(paras);
    }

    public override void End()
    {
        Debug.Log("#Guide# GuidePlayerTipBattleSkill2 end");
        base.End();
    }
}

public sealed class GuidePlayerTipBattleSkill3 : WindowStep<GuideUIStage6PlayerDialog3>
{
    protected override void Fill(GuideUIStage6PlayerDialog3 window, object? argument) =>
        window.SetTrackTarget(InputScript.Find("SkillNoOnce/Skill0"));
}

/// <summary>For once the button does not end the turn, but calls the storyteller.</summary>
public sealed class GuideBlockEndTurn : GuideStepBase
{
    private Button? targetBtn;
    private EventList oldClickEvent = new();

    internal static Button? EndTurn => GameLoop.Current.Scenes.Find<BattleUI_EndTurnButtonView>()?.BtnEndTurn;

    /// <summary>
    /// Must not run twice without End between: the second time it would save the replacement list
    /// and lose the ordinary handlers.
    /// </summary>
    public override void Start(object?[] paras)
    {
        if ((targetBtn = EndTurn) is not null)
        {
            (oldClickEvent, targetBtn.Click) = (targetBtn.Click, new EventList());
            targetBtn.Click.Add(GuideManager.Instance.NextStep);
        }
    }

    /// <summary>
    /// Puts the ordinary handlers back; does nothing if Start found no button.
    /// </summary>
    public override void End() => targetBtn.OrNone()?.Click = oldClickEvent;
}

public sealed class GuidePlayerDeckZone : DialogStep<GuideUITipPlayerDeckZone>
{
    protected override void OnRead() => GuideManager.Instance.NextStep();
}

public sealed class GuidePlayerGraveZone : DialogStep<GuideUITipPlayerGraveZone>
{
    protected override void OnRead()
    {
        base.OnRead();
        // Counts on GuideBlockEndTurn having ended: while its list is in place, this click would
        // call NextStep and the turn would not end.
        GuideBlockEndTurn.EndTurn?.Click.Invoke();
    }
}

public sealed class Stage6End : ClosingStep;
