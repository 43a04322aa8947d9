/*
 * Show turns the sheet on and starts Count, which takes both bars' start and end shares from the
 * settlement and moves them there in equal steps. The button is enabled and the bubbles are hidden
 * after about 2.7 seconds: 1.2 of delay, 1 of counting and 0.5 at rest.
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
    private const int CountSteps = 15;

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

    private static void Fill(Slider bar, (float From, float To) share, int step)
    {
        // The cast avoids whole-number division, which would give 0 until the last step. From 0 to
        // 0.75, step 5 of 15 shows about 0.25.
        float shown = float.Lerp(share.From, share.To, step / (float)CountSteps);
        bar.Value = shown;
        // The cast to int cuts the fraction off, so a share of 0.996 reads 99%.
        bar.Object.Need<Label>("Text").Text = $"{(int)(shown * 100)}%";
    }

    private IEnumerator<Wait> Count(DustSettlement settlement)
    {
        var (achievements, story) = settlement.RecordProgress();
        // Step 0 draws the old shares and holds them for CountDelay; the last step has to be
        // included for the bars to reach the new ones.
        for (int step = 0; step <= CountSteps; step++)
        {
            Fill(AchiveSlider, achievements, step);
            Fill(PlotSlider, story, step);
            yield return Wait.Seconds(step == 0 ? CountDelay : CountTime / CountSteps);
        }

        yield return Wait.Seconds(LeaveDelay);
        // Nothing in this class disables the button, so the wait holds only if it starts out
        // disabled.
        CancelProcessBtn.Interactable = true;
        Bubbles.ForEach(static bubble => bubble.SetActive(false));
    }
}
