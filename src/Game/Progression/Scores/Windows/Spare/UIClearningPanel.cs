namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>The oldest end of a won run: its bill, then how far achievements and story have come, then the payment.</summary>
[TemplatePath("PopWindow/ClearingPanel")]
public sealed class UIClearningPanel : Dialog
{
    private const float CountDelay = 1.2f;
    private const float CountTime = 1;
    private const float LeaveDelay = 1.5f;

    private DustSettlement settlement = null!;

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
        if (settlement.CashIn())
        {
            RunRoads.GoHome();
        }
    }

    protected override void OnStarted()
    {
        JobData job = PlayerData.Instance.Job;
        settlement = new DustSettlement(scoreData ?? new ScoreData(), JobDataChapter.GetCurrentChapter(job), isWin: true);
        Stage.Show(job, isWin: true);
        Bill.Show(settlement);
    }

    private static void Fill(Slider bar, (float From, float To) share, float part)
    {
        float shown = float.Lerp(share.From, share.To, Math.Min(part, 1));
        bar.Value = shown;
        bar.Object.Need<Label>("Text").Text = $"{(int)(shown * 100)}%";
    }

    private IEnumerator<Wait> Count()
    {
        var (achievements, story) = settlement.RecordProgress();
        for (float time = -CountDelay; time < LeaveDelay; time += Time.Delta)
        {
            Fill(AchiveSlider, achievements, Math.Max(0, time / CountTime));
            Fill(PlotSlider, story, Math.Max(0, time / CountTime));
            yield return Wait.EndOfFrame;
        }

        CancelProcessBtn.Interactable = true;
        Bubbles.ForEach(static bubble => bubble.SetActive(false));
    }
}
