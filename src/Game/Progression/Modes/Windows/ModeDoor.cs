/*
 * Shows a new-game part or a continue part, depending on whether GameModes.RunOf finds a run for
 * Mode. OnStarted takes the account's current job as the hero, fills the pick list and writes the
 * day's reward; Refresh then draws what depends on the run and the hero, and is called again after
 * a pick or a give-up. Starting, continuing and giving up are handed to RunRoads and GameModes.
 * Mode must be set before OnStarted, which already reads it.
 */
namespace Dusmere.Game;

using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>One door of the gate: a new run with a hero of choice, or the run that is under way.</summary>
public sealed class ModeDoor : Component, IInterfaceElement
{
    /// <summary>
    /// A pick changes only this field; the account's current job is not written here.
    /// OnStartNewGame passes the value on to RunRoads.Begin.
    /// </summary>
    private Job_Type hero;

    public GameMode Mode { get; set; }

    public SceneObject NewGamePart { get; set; } = null!;

    public SceneObject ContinueGamePart { get; set; } = null!;

    public Image Hero { get; set; } = null!;

    public LocalizedText Reward { get; set; } = null!;

    /// <summary>What it costs to go in, and what the account holds; empty when it is free.</summary>
    public LocalizedText EnterText { get; set; } = null!;

    /// <summary>The heroes to choose from; the others are paler than the chosen one.</summary>
    public SceneObject PickList { get; set; } = null!;

    public SceneObject IconItem { get; set; } = null!;

    public void OnStartNewGame() => RunRoads.Begin(hero, 0, Mode);

    public void OnContinue() => GameModes.Continue(Mode);

    /// <summary>
    /// The run is given up in the callback, not by the click that opens the question. Refresh
    /// follows it, so that the door shows what RunOf reports afterwards.
    /// </summary>
    public void OnGiveUp() => PopupWindowManager.Instance.ShowTwoButtonTipPro(
        RunAsking.Text("UIModeGiveUpAsk"), RunAsking.Text("UIModeGiveUpHint"),
        RunAsking.Text("UIGiveUpRun"), RunAsking.Text("UILookAgain"), () =>
        {
            GameModes.GiveUp(Mode);
            Refresh();
        });

    public void OnLookRule() => PopupWindowManager.Instance.showPopupWindow<UIChallengeModeRule>()?.Mode = Mode;

    protected override void OnStarted()
    {
        hero = (Job_Type)AccountDataManager.Instance.AccountData.currentJob;
        GameModes.Heroes.ForEach(AddHero);
        int reward = GameModes.DayReward(Mode);
        // Written once at the start; Refresh leaves it alone, because the reward depends on the
        // mode and the day, not on the hero.
        Reward.SetTextByKey(
            GameModes.IsDayRewardTaken(Mode) ? "UIModeRewardTaken" : "UIModeReward",
            Mode == GameMode.FlipMode ? reward.ToDarkMeteorStr() : reward + QellExternsion.GetIcon("pifuquan"));
        Refresh();
    }

    private void AddHero(Job_Type job)
    {
        var item = UIExtern.AddPrefabChild(PickList, IconItem);
        // Refresh finds the chosen head by this name, so it must stay equal to the job's
        // ToString().
        item.Name = job.ToString();
        item.Get<Image>()!.Sprite = RunIcons.Find("SkinIcon", "challenge" + ConfigureManager.Instance.GetJob(job)!.name);
        item.Get<Button>()!.Click.Add(() => ChangeCurJobTtpe(job));
    }

    private void ChangeCurJobTtpe(Job_Type job)
    {
        hero = job;
        Refresh();
    }

    private void Refresh()
    {
        var run = GameModes.RunOf(Mode);
        NewGamePart.SetActive(run is null);
        ContinueGamePart.SetActive(run is not null);
        int price = GameModes.Price(Mode, hero);
        // A price of 0 hides the line, though its text is still set below.
        EnterText.Object.SetActive(price > 0);
        EnterText.SetTextByKey("UIBtnStartChallenge2", price.ToDustStr(), AccountDataManager.Instance.GetStarDust());
        // A run under way shows its own hero, whichever one is picked for a new run.
        Hero.Sprite = RunIcons.Find("Hero", (run is null ? hero : JobDataExtern.JobType(run)).ToString());
        PickList.GetAllBelow<Image>().ForEach(head => head.Alpha = head.Object.Name == hero.ToString() ? 1 : 0.5f);
    }
}
