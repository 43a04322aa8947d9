/*
 * Records a run's progress and moves two bars from the share before to the share after. Show
 * starts the Count routine, which sets the old values, waits, raises both bars and, once they have
 * had time to arrive, frees the button and hides the bubbles.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>Two bars that count up how far achievements and story have come. Its button waits until they stand still.</summary>
public sealed class ProgressSheet : Component, IInterfaceElement
{
    private const float CountDelay = 1.2f;
    private const float CountTime = 1;
    private const float LeaveDelay = 0.5f;

    /// <summary>Both bars have a label "Text".</summary>
    public Slider AchiveSlider { get; set; } = null!;

    public Slider PlotSlider { get; set; } = null!;

    /// <summary>Shown while the bars move.</summary>
    public List<SceneObject> Bubbles { get; set; } = [];

    public Button CancelProcessBtn { get; set; } = null!;

    public void Show(DustSettlement settlement)
    {
        Object.SetActive(true);
        StartRoutine(Count(settlement));
    }

    private static void Show(Slider bar, float share)
    {
        bar.Value = share;
        bar.Object.Need<Label>("Text").Text = $"{Percent(share)}%";
    }

    /// <summary>
    /// The fraction is cut off, so 0.999 gives 99.
    /// </summary>
    private static int Percent(float share) => (int)(share * 100);

    private IEnumerator<Wait> Count(DustSettlement settlement)
    {
        // RecordProgress stores the new shares as it returns the old ones, so a second call would
        // begin from the values just stored.
        var (achievements, story) = settlement.RecordProgress();
        Show(AchiveSlider, achievements.From);
        Show(PlotSlider, story.From);
        yield return Wait.Seconds(CountDelay);
        Raise(AchiveSlider, achievements);
        Raise(PlotSlider, story);
        // The tweens last CountTime, and LeaveDelay adds a rest: 1.5 seconds in all.
        yield return Wait.Seconds(CountTime + LeaveDelay);
        CancelProcessBtn.Interactable = true;
        Bubbles.ForEach(static bubble => bubble.SetActive(false));
    }

    private void Raise(Slider bar, (float From, float To) share)
    {
        // The tween moves only the bar; the label is counted by the routine below, so both need
        // the same two shares.
        Tweens.Run(CountTime, part => bar.Value = float.Lerp(share.From, share.To, part)).SetTarget(bar);
        StartRoutine(BattleExtern.ChangeNum(Percent(share.From), Percent(share.To), bar.Object.Need<Label>("Text"), symbol: "%"));
    }
}
