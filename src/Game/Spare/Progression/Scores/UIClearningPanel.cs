/*
 * Reckons a won run once, in OnStarted, and carries that settlement through the later steps: the
 * bill, the progress sheet and the payment. OnStarted must come first, since ShowProgress and
 * Leave use what it made. Only Leave cashes in.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>The oldest end of a won run: its bill, then how far achievements and story have come, then the payment.</summary>
[TemplatePath("PopWindow/ClearingPanel")]
public sealed class UIClearningPanel : Dialog
{
    private DustSettlement settlement = null!;

    [NotAuthored]
    public ScoreData? scoreData { get; set; }

    public OutcomeStage Stage { get; set; } = null!;

    public DustBill Bill { get; set; } = null!;

    public SceneObject MenuBtn { get; set; } = null!;

    public ProgressSheet AchievementProcess { get; set; } = null!;

    public void ShowProgress()
    {
        MenuBtn.SetActive(false);
        AchievementProcess.Show(settlement);
    }

    public void Leave()
    {
        // The way out hangs on CashIn: when it returns false, the run is not left and no scene is
        // loaded.
        if (settlement.CashIn())
        {
            RunRoads.LeaveRun();
            LevelManager.Instance.LoadSelectChapter(null);
        }
    }

    protected override void OnStarted()
    {
        var job = PlayerData.Instance.Job;
        settlement = new DustSettlement(scoreData ?? new ScoreData(), JobDataChapter.GetCurrentChapter(job), isWin: true);
        Stage.Show(job, isWin: true);
        Bill.Show(settlement);
    }
}
