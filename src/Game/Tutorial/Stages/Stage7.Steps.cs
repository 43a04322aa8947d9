/*
 * Supplies the steps of Stage7: a dialogue on the new level, the boss's entrance, and the close.
 */
namespace Dusmere.Guide;

using Dusmere.Game;
using Dusmere.Guide.UI;

public sealed class GuidePlayerLevel3 : DialogStep<GuideUiLvlup3>
{
    public override void Start(object?[] paras)
    {
        HideEsc();
        base.Start(paras);
    }
}

/// <summary>The boss has the stage to himself first.</summary>
public sealed class GuideStepShowBoss : WindowStep<GuideUiShowBoss>
{
    private const float WakingSeconds = 4;

    /// <summary>
    /// Holds the window back for 4 seconds under a cover; Fill gets its turn only once the timer
    /// calls base.Start.
    /// </summary>
    public override void Start(object?[] paras)
    {
        var cover = PopupWindowManager.Instance.showPopupWindow<GuideCover>();
        TimerManager.Instance.addDelayTimerf(WakingSeconds, _ =>
        {
            cover?.Close();
            base.Start(paras);
        }, cover);
    }

    protected override void Fill(GuideUiShowBoss window, object? argument) => window.SetNext(static () =>
    {
        Debug.Log("#GD#3");
        // Ends the step before the boss is touched, so that what the touch sets off finds it over.
        GuideManager.Instance.EndCurrentStep();

        // The click was most likely meant for him.
        MapGenerator.Instance!.BossNode.Touch();
    });
}

public sealed class Stage7End : ClosingStep;
