/*
 * Builds one DustSettlement when the panel starts, and uses it for the bill, the progress bars and
 * the payment. OnStarted shows the stage and the bill; ShowProgress swaps the menu button for the
 * bars and runs Count; Leave cashes in and goes home.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>The oldest end of a won run: its bill, then how far achievements and story have come, then the payment.</summary>
[TemplatePath("PopWindow/ClearingPanel")]
public sealed class UIClearningPanel : Dialog
{
    private const float CountDelay = 1.2f;
    private const float CountTime = 1;
    private const float LeaveDelay = 0.5f;
    private const int CountSteps = 15;

    /// <summary>
    /// Created in OnStarted and used unchecked by Count and Leave, so neither may run before it.
    /// </summary>
    private DustSettlement settlement = null!;

    /// <summary>
    /// Read once in OnStarted, so it has to be set before then; null is settled as a new ScoreData.
    /// </summary>
    [NotAuthored]
    public ScoreData? scoreData { get; set; }

    public OutcomeStage Stage { get; set; } = null!;

    public DustBill Bill { get; set; } = null!;

    public SceneObject MenuBtn { get; set; } = null!;

    public SceneObject AchievementProcess { get; set; } = null!;

    /// <summary>Both bars have a label "Text".</summary>
    public Slider AchiveSlider { get; set; } = null!;

    public Slider PlotSlider { get; set; } = null!;

    /// <summary>Shown while the bars move.</summary>
    public List<SceneObject> Bubbles { get; set; } = [];

    public Button CancelProcessBtn { get; set; } = null!;

    public void ShowProgress()
    {
        MenuBtn.SetActive(false);
        AchievementProcess.SetActive(true);
        StartRoutine(Count());
    }

    public void Leave()
    {
        // The way home opens only when CashIn returns true. On false the panel stays, and Leave
        // can be called again.
        if (settlement.CashIn())
        {
            RunRoads.GoHome();
        }
    }

    protected override void OnStarted()
    {
        JobData job = PlayerData.Instance.Job;
        // Must come before Bill.Show, which draws from this object.
        settlement = new DustSettlement(scoreData ?? new ScoreData(), JobDataChapter.GetCurrentChapter(job), isWin: true);
        Stage.Show(job, isWin: true);
        Bill.Show(settlement);
    }

    private static void Fill(Slider bar, (float From, float To) share, int step)
    {
        // Without the cast the division would give 0 for each step before the last. Step 3 of 15
        // lies a fifth of the way from From to To.
        float shown = float.Lerp(share.From, share.To, step / (float)CountSteps);
        bar.Value = shown;
        bar.Object.Need<Label>("Text").Text = $"{(int)(shown * 100)}%";
    }

    private IEnumerator<Wait> Count()
    {
        // Taken once before the loop, so that each step is measured between the same two ends.
        var (achievements, story) = settlement.RecordProgress();
        for (int step = 0; step <= CountSteps; step++)
        {
            Fill(AchiveSlider, achievements, step);
            Fill(PlotSlider, story, step);
            // The old shares stand for 1.2 seconds; each later step waits a fifteenth of
            // CountTime, about 0.067 seconds.
            yield return Wait.Seconds(step == 0 ? CountDelay : CountTime / CountSteps);
        }

        yield return Wait.Seconds(LeaveDelay);
        // Comes after the last wait, so the button opens only once both bars have reached their
        // final shares.
        CancelProcessBtn.Interactable = true;
        Bubbles.ForEach(static bubble => bubble.SetActive(false));
    }
}
