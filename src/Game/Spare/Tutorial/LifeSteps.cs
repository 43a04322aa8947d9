/*
 * Explains the life of the enemy and of the player in two tip windows, each anchored to a scene
 * object found by name. The back button calls NextStep, which ends the step, and ending closes the
 * window.
 */
namespace Dusmere.Guide;

using Dusmere.Engine;
using Dusmere.Guide.UI;

/// <summary>Two steps that no stage lists: a word about each fighter's life.</summary>
public sealed class TipMomsterHp : WindowStep<GuideBattleTipWnd>
{
    public override void End()
    {
        base.End();
        // Undoes the ban set in Fill; otherwise cards would stay locked after the tip.
        AllowDragging(true);
    }

    protected override void Fill(GuideBattleTipWnd window, object? argument)
    {
        window.ShowTip(GuideBattleTipWnd.PanelPos.Rt, Text("GuideMonsterHp"), InputScript.Find("EnemyHp"));
        window.OnBackButton = GuideManager.Instance.NextStep;
        AllowDragging(false);
    }
}

public sealed class TipPlayerHp : WindowStep<GuideBattleTipWnd>
{
    protected override void Fill(GuideBattleTipWnd window, object? argument)
    {
        window.ShowTip(GuideBattleTipWnd.PanelPos.Lb, Text("GuidePlayerHp"), InputScript.Find("PlayerHp"));
        window.OnBackButton = GuideManager.Instance.NextStep;
    }
}
