/*
 * Shows how a run ended and leads the player home. OnStarted builds the settlement from the score,
 * chapter and outcome set beforehand, then fills the bill, texts and hero figures from it and from
 * the job. MainMenu ends the run through the same settlement and goes home, by way of a film if
 * there is one. The figures can be counted back to their starting values in between, which touches
 * labels only.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.QellData;
using Dusmere.Social;

/// <summary>
/// The end of a run, won or lost, in the older battle screen: the hero on the left page, his bill in star dust on the right.
/// </summary>
[TemplatePath("PopWindow/ClearingPanelWIn")]
public sealed class UIClearningSucceed : Dialog
{
    /// <summary>
    /// Serves both the fade and the timer behind it, so the film starts when the dark is complete.
    /// </summary>
    private const float DelayTime = 2;
    private const int CountSteps = 20;

    private DustSettlement settlement = null!;

    [NotAuthored]
    public ScoreData? scoreData { get; set; }

    [NotAuthored]
    public Chapter? chapter { get; set; }

    public bool IsWin { get; set; }

    /// <summary>The reckoning notes nothing in the account.</summary>
    public bool IsRepop { get; set; }

    public OutcomeStage Stage { get; set; } = null!;

    public DustBill Bill { get; set; } = null!;

    public LocalizedText titlejiefang { get; set; } = null!;

    public Image MonsterJiaobiao { get; set; } = null!;

    public LocalizedText MonsterJiaobiao_text { get; set; } = null!;

    public LocalizedText MonsterTalk_text { get; set; } = null!;

    public LocalizedText PassDesc { get; set; } = null!;

    /// <summary>Level, life, actions, runes, mana, gold and cards.</summary>
    public List<Label> Figures { get; set; } = [];

    public Label stardustvalue { get; set; } = null!;

    public Label MeteorNum { get; set; } = null!;

    /// <summary>Marks a chapter that is passed for the first time.</summary>
    public SceneObject StarFly { get; set; } = null!;

    public SceneObject ShareBtn { get; set; } = null!;

    public ProgressSheet AchievementProcess { get; set; } = null!;

    /// <summary>The dark that falls before a film.</summary>
    public Image zhezhao { get; set; } = null!;

    public void MainMenu()
    {
        // Only a true from EndRun leads on, so a refused call starts neither the film nor the way
        // home.
        if (settlement.EndRun())
        {
            ExcutePass();
        }
    }

    /// <summary>One more sheet before the end, for an opener that wants it; its button ends the run.</summary>
    public void ShowProgress() => AchievementProcess.Show(settlement);

    /// <summary>Counts the hero's figures back to what the next run begins with. Only the labels change.</summary>
    public void ResetHeroArea()
    {
        var hero = PlayerData.Instance.Hero;
        var start = ConfigureManager.Instance.GetPlayerConfig(hero.job)!;
        // Must keep the order of FiguresOf, because Zip pairs by place. The fourth target is 0
        // since the count of runes runs down to none.
        int[] targets = [1, start.initialHp, start.initialAp, 0, start.initialMp, start.gold, start.cardSlot.ToIntList('|').Count];
        foreach (var (label, origin, target) in Figures.Zip(FiguresOf(hero), targets))
        {
            StartRoutine(ChangeNum(origin, target, label));
        }
    }

    public void Share() => OrvNativeShare.Instance.SharePopWnd<UIPassShare>(" ");

    protected override void OnStarted()
    {
        var job = PlayerData.Instance.Job;
        OutcomeStage.Sound(IsWin);
        Stage.Show(job, IsWin);
        if (IsWin)
        {
            EventCenter.instance.Raise(new CompleteDifficulty(job._hero!.difficulty));
        }

        // Without a score the bill is reckoned from an empty one. The settlement has to exist
        // before the bill, the dust count and MainMenu use it.
        settlement = new DustSettlement(scoreData ?? new ScoreData(), chapter, IsWin, IsRepop);
        Bill.Show(settlement);
        MeteorNum.Text = MeteorLine(job);
        // Needs a win and a job whose current chapter lies beyond its firstChapter.
        StarFly.SetActive(IsWin && job.firstChapter < job._currentChapter);
        ShareBtn.SetActive(IsWin);
        ShowOutcome();
        SetHeroAreaLevel(job._hero!);
        // The label climbs from the dust held now to that plus the gain; the count itself pays
        // nothing.
        int held = AccountDataManager.Instance.GetStarDust();
        StartRoutine(ChangeNum(held, held + settlement.FinalGain, stardustvalue));
    }

    /// <summary>
    /// The order here is that of the Figures labels, and both the first filling and the count back
    /// rely on it.
    /// </summary>
    private static int[] FiguresOf(HeroData hero) =>
        [hero.level, hero.hp, hero.action, hero.EquipRunes.Count, hero.mp, hero.coin, hero.cards.Count];

    /// <summary>
    /// Shows the origin for a second, then moves on every tenth of a second. From 50 to 10, step 5
    /// gives 50 + (-40 * 5 / 20) = 40, and step 20 lands exactly on 10.
    /// </summary>
    private static IEnumerator<Wait> ChangeNum(int origin, int target, Label label)
    {
        for (int step = 0; step <= CountSteps; step++)
        {
            // Multiplied before it is divided: in whole numbers step / CountSteps would be 0 until
            // the last step.
            label.Text = $"{origin + ((target - origin) * step / CountSteps)}";
            yield return Wait.Seconds(step == 0 ? 1 : 0.1f);
        }
    }

    /// <summary>Home, after the film of this level if it has one.</summary>
    private void ExcutePass()
    {
        if (settlement.Film is not { } film)
        {
            RunRoads.GoHome(settlement.FinalGain);
            return;
        }

        bool canJump = AccountDataExtern.WatchFilm(film);
        zhezhao.Object.SetActive(true);
        zhezhao.FadeTo(1, DelayTime);
        TimerManager.Instance.addDelayTimerf(DelayTime, _ => StartFilm(film, canJump), this);
    }

    private void StartFilm(FilmType film, bool canJump)
    {
        int gain = settlement.FinalGain;
        // Set before PlayEnd, so the way home is in place however soon the film stops.
        MovieManager.Instance.onMovieStop = () => RunRoads.GoHome(gain);
        MovieManager.Instance.PlayEnd(film, canJump);
    }

    private string MeteorLine(JobData job)
    {
        // Normal mode shows the hero's own meteors. Other modes show the first reward, and only
        // for a win while FlipMode's reward of the day is untaken; otherwise the line is empty.
        if (DataCenter.Instance.IsNorMalMode())
        {
            return job._hero!.MeteorNum.ToJobMeteorStr(job);
        }

        return IsWin && !GameModes.IsDayRewardTaken(GameMode.FlipMode)
            ? $"{LocalizationManager.Instance.GetString("UIFirstrewaard")} "
                + $"{ConfigureManager.Instance.defaultConfig.FlipModePassAwardMeteorNum.ToMeteorStr()}"
            : "";
    }

    private void ShowOutcome()
    {
        // The row may be missing; the two tale texts then get a null key, while title, icon and
        // colour do not depend on it.
        var tale = ConfigureManager.Instance.GetChapterConfig(1);
        titlejiefang.SetTextByKey(IsWin ? "titlejiefangWin" : "titlejiefangLose");
        titlejiefang.Color = MonsterJiaobiao_text.Color = Styles.Current.Colour(IsWin ? "blue-dark" : "violet");
        MonsterJiaobiao_text.SetTextByKey(IsWin ? "UIwinIcon" : "UIloseIcon");
        MonsterJiaobiao.Sprite = RunIcons.Find("icon", IsWin ? "level2" : "jiefangshibai");
        MonsterTalk_text.SetTextByKey(IsWin ? tale?.WinBossText : tale?.LoseBossText);
        PassDesc.SetTextByKey(IsWin ? tale?.WinText : tale?.LoseText);
    }

    private void SetHeroAreaLevel(HeroData hero)
    {
        foreach (var (label, value) in Figures.Zip(FiguresOf(hero)))
        {
            label.Text = $"{value}";
        }
    }
}
