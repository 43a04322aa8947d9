/*
 * Supplies the steps of Stage2, windows and dialogues laid over the battle. Steps that forbid
 * dragging in Fill allow it again in End, and some steps call NextStep themselves while others
 * wait for Stage2.
 */
namespace Dusmere.Guide;

using Dusmere.Game;
using Dusmere.Guide.UI;

public sealed class TipViewPlayerCard : WindowStep<GuideUIViewPlayerCard>
{
    public override void End()
    {
        Debug.Log("#Guide# TipViewPlayerCard end");
        base.End();
        AllowDragging(true);
    }

    protected override void Fill(GuideUIViewPlayerCard window, object? argument) => AllowDragging(false);
}

public sealed class TipPlayCard : WindowStep<GuideUITipPlayCard>
{
    protected override void Fill(GuideUITipPlayCard window, object? argument) => window.Showtip(Text("Guide22"));
}

public sealed class TipEndRound : WindowStep<GuideUITipEndRound>
{
    /// <summary>
    /// Ending this step leads straight on to TipMonsterCard; base.End comes first, so that this
    /// step is closed before the next one starts.
    /// </summary>
    public override void End()
    {
        base.End();
        GuideManager.Instance.NextStep();
    }

    protected override void Fill(GuideUITipEndRound window, object? argument) => Raise(new GuideEventActiveEndReturnBtn(true));
}

/// <summary>Holds up the end of the turn that the player has just asked for.</summary>
public sealed class TipMonsterCard : WindowStep<GuideTipMonsterCard>
{
    public override void End()
    {
        base.End();
        // Lets the end of the turn go ahead that was held up while the window stood.
        Raise(new GuideEventOverPlayrerRound());
        AllowDragging(true);
    }

    protected override void Fill(GuideTipMonsterCard window, object? argument) => AllowDragging(false);
}

public sealed class TipPlayerCardAction : DialogStep<GuidePlayerCardAction>
{
    /// <summary>
    /// Skips base.OnRead and goes straight on to TipPlayerAction.
    /// </summary>
    protected override void OnRead() => GuideManager.Instance.NextStep();
}

public sealed class TipPlayerAction : WindowStep<GuidePlayerAction>;

public sealed class Stage2End : ClosingStep;
