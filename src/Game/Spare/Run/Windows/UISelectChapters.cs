/*
 * Runs the choice of a chapter for the current job. OnStarted makes one ChapterChoice, shares it
 * with the tiles and selects a chapter; after that a pressed tile calls Select, and Enter and
 * Continue act on what was selected last. The rune slot is drawn by ShowButtonState, at the start
 * and whenever the inheritance window raises EquipChanged. Both choice and selected are unset
 * before OnStarted, so nothing that reads them may be called earlier.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>The current job's chapters, how far it has come through them, and what it takes along.</summary>
[TemplatePath("Zhucaidan/SelectChapter/SelectChapters")]
public sealed class UISelectChapters : PopupWindow
{
    private const string Star = "<sprite=\"icon\" name=\"Star\">";
    private const float BarDelay = 2;
    private const float BarTime = 1;
    /// <summary>
    /// Needs its own case in TimeLeft; as an ordinary value it would read 9999h.
    /// </summary>
    private const long Endless = 999999;

    private ChapterChoice choice = null!;
    private Chapter selected = null!;

    public UISelectChapters() => isOpaque = isHideSecene = false;

    public List<ChapterPlay> chapterPlays { get; set; } = [];

    public Slider chapterSlider { get; set; } = null!;

    /// <summary>The number of chapters passed.</summary>
    public Label ChapterID { get; set; } = null!;

    /// <summary>Spread evenly along the bar; each has a "RewardItem" and an "AfterItemTaken".</summary>
    public List<SceneObject> Reward { get; set; } = [];

    public LocalizedText txtTitle { get; set; } = null!;

    public LocalizedText txtDes { get; set; } = null!;

    public Label txtHeroName { get; set; } = null!;

    public SceneObject btnContinue { get; set; } = null!;

    public Button btnOpenRune { get; set; } = null!;

    public SceneObject RuneLockImage { get; set; } = null!;

    public SceneObject RuneUnEquipEffect { get; set; } = null!;

    public Image EquipRuneItem { get; set; } = null!;

    /// <summary>The time that is left of each kind of potion; the parent is its entry.</summary>
    public List<Label> potionInfo { get; set; } = [];

    private static AccountDataManager Accounts => AccountDataManager.Instance;

    private static PopupWindowManager Windows => PopupWindowManager.Instance;

    private bool RuneOpen => Accounts.AccountData.UnlockRuneGrid.Contains(choice.Job.jobType);

    /// <summary>Up to 99 the number counts days; above, hundredths of it count hours.</summary>
    public static string TimeLeft(long value) => value switch
    {
        Endless => "Max",
        >= 1 and <= 99 => $"{value}d",
        _ => $"{value / 100}h",
    };

    public void AddBuild() => Windows.showPopupWindow<UIAddBuild>();

    public void Enter()
    {
        EventCenter.instance.Raise(new StatEventSelectChapterEnterGame());
        // The event above is raised even if the chapter cannot begin. Begin is handed over as a
        // callback and not called here.
        if (ChapterChoice.CanBegin(selected))
        {
            UIPickCharactorsNew.AskToBegin(choice.Job, choice.Begin);
        }
    }

    public void Continue() => choice.Continue(selected);

    public void ShowStuffDetails(bool isCard)
    {
        if (Windows.showPopupWindow<UIShowInherit>() is { } window)
        {
            window.IsShowCard = isCard;
            // Without this the rune slot here would go on showing the rune from before the change.
            window.EquipChanged += ShowButtonState;
        }
    }

    public void Leave()
    {
        Close();
        LevelManager.Instance.LoadSelectHero(null);
    }

    public override bool OnBackKey()
    {
        Leave();
        return true;
    }

    protected override void OnStarted()
    {
        choice = new ChapterChoice(Accounts.CurrentJob!);
        // With no current chapter the first one stands in, so the job must have at least one.
        var current = JobDataChapter.GetCurrentChapter(choice.Job) ?? choice.Job._chapters[0];
        ShowProgress(isNew: current.isPlayPassAnimation == 0);
        // Zip below stops at the shorter list and would leave surplus tiles untouched: with five
        // tiles and three chapters, the last two are hidden here.
        chapterPlays.Skip(choice.Job._chapters.Count).ToList().ForEach(static tile => tile.Object.SetActive(false));
        foreach (var (tile, chapter) in chapterPlays.Zip(choice.Job._chapters))
        {
            tile.FreshChapter(choice, chapter, Select);
        }

        // Must follow the loop, since Select compares the chapter that FreshChapter stored in each
        // tile. A hidden tile has none and simply loses the focus.
        Select(current);
        txtHeroName.Text = JobDataRes.GetName(choice.Job) + string.Concat(Enumerable.Repeat(Star, choice.Job.jobStars));
        ShowButtonState();
        ShowPotionDetails();
        ExcuteReward();
    }

    private void Select(Chapter chapter)
    {
        selected = chapter;
        chapterPlays.ForEach(tile => tile.SetFocus(tile.chapter == chapter));
        FreshContinueBtn();
        txtTitle.SetTextByKey(ChapterDataExtern.GetConfig(chapter)?.chapterName);
        txtDes.SetTextByKey(ChapterDataExtern.GetConfig(chapter)?.chapterDescription);
    }

    private void FreshContinueBtn() => btnContinue.SetActive(ChapterDataExtern.IsHasRuntimeData(selected));

    private void ShowProgress(bool isNew)
    {
        ChapterID.Text = $"{choice.Passed}";
        // For a new chapter the bar starts empty, waits 2 seconds and slides to the progress
        // within 1; otherwise it stands there at once.
        chapterSlider.Value = isNew ? 0 : choice.GetChapterProgress();
        if (isNew)
        {
            chapterSlider.SlideTo(choice.GetChapterProgress(), BarTime).SetDelay(BarDelay);
        }
    }

    private void ExcuteReward()
    {
        foreach (var (place, marker) in Reward.Index())
        {
            // Compares the share of chapters passed with the marker's share of the bar, multiplied
            // out to avoid a division. With 4 markers and 10 chapters the first is taken at 3
            // passed, as 3 * 4 = 12 reaches 10, but not at 2, which gives 8.
            bool isTaken = choice.Passed * Reward.Count >= (place + 1) * choice.Job._chapters.Count;
            marker.Need<Image>("RewardItem").Enabled = !isTaken;
            marker.Need<Image>("AfterItemTaken").Enabled = isTaken;
        }
    }

    private void ShowButtonState()
    {
        // Null covers a closed slot, an InheritRune of zero or less, and an id without a rune. The
        // effect that marks an empty slot shows only if the slot is open.
        var rune = RuneOpen && choice.Job.InheritRune > 0 ? ConfigureManager.Instance.GetRune(choice.Job.InheritRune) : null;
        btnOpenRune.Interactable = RuneOpen;
        RuneLockImage.SetActive(!RuneOpen);
        RuneUnEquipEffect.SetActive(RuneOpen && rune is null);
        EquipRuneItem.Object.SetActive(rune is not null);
        EquipRuneItem.Sprite = rune.GetSprite();
    }

    private void ShowPotionDetails()
    {
        long[] times = Accounts.GetPotionInfo();
        // Times and labels are matched by place, so unless their counts agree no label is touched.
        foreach (var (entry, time) in potionInfo.Zip(times.Length == potionInfo.Count ? times : []))
        {
            // Hours are cut, not rounded: 250 reads 2h. Zero would read 0h, but its entry is
            // hidden by the next line.
            entry.Text = TimeLeft(time);
            entry.Object.Parent!.SetActive(time > 0);
        }
    }
}
