namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Data;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>A run's end in star dust: reckoned once when it is made, and paid once by whichever of its ends comes first.</summary>
public sealed class DustSettlement
{
    private const float StoryLength = 14;

    private readonly JobData job = PlayerData.Instance.Job;
    private readonly bool isWin;
    private readonly int finalGainNum;
    private bool isEnded;

    public DustSettlement(ScoreData score, Chapter? chapter, bool isWin, bool isRepop = false)
    {
        this.isWin = isWin;
        Scores.CaculateReward(score, isWin, isRepop);
        finalGainNum = Scores.TotalDust;
        poisionAddNum = Accounts.UsePotion();
        chapterAddNum = chapter is null ? 0 : ChapterDataExtern.GetConfig(chapter)?.RewardAddition ?? 0;
    }

    /// <summary>0.2 is a fifth more.</summary>
    public float chapterAddNum { get; }

    public float poisionAddNum { get; }

    public int ChapterDust => (int)(chapterAddNum * finalGainNum);

    public int PotionDust => (int)(poisionAddNum * finalGainNum);

    public int FinalGain => (int)((poisionAddNum + 1 + chapterAddNum) * finalGainNum);

    /// <summary>The film that ends a won run of this level, if it has one.</summary>
    public FilmType? Film => !isWin ? null : ConfigureManager.Instance.GetGameDifficulty(job._hero!.difficulty)?.EndMovie switch
    {
        1 => FilmType.BadEnding,
        2 => FilmType.GoodEnding,
        _ => null,
    };

    /// <summary>The kinds that count for this outcome; of the first passes only that of the hero's level.</summary>
    public IEnumerable<ScoreLine> Lines =>
        from row in ConfigureManager.Instance.GetScoreConfig().Reverse()
        let type = (ScoreType)row.Key
        where row.Value.calculateType == 2 || row.Value.calculateType == (isWin ? 0 : 1)
        where !ScoreManager.IsFirstPass(type) || type == ScoreType.FirstPassDifficulty0 + job._hero!.difficulty
        select new ScoreLine(row.Value.name, Scores.GetDustNum(type));

    private static ScoreManager Scores => ScoreManager.Instance;

    private static AccountDataManager Accounts => AccountDataManager.Instance;

    /// <summary>Passes the chapter or records the failure, and pays. False when the run had been ended before.</summary>
    public bool EndRun() => End(needTip: false, () =>
    {
        if (isWin)
        {
            JobDataExtern.PassAchapter(job, isPassBrokenState: false);
        }
        else
        {
            JobDataExtern.GameFail(job);
        }
    });

    /// <summary>Pays, and throws the run away without passing its chapter. False when the run had been ended before.</summary>
    public bool CashIn() => End(needTip: true, () =>
    {
        ChapterDataExtern.Clear(JobDataChapter.GetCurrentChapter(job));
        JobDataIO.Save(job, GameMode.NormalMode);
    });

    /// <summary>Notes how far achievements and story have come; tells each share before and after. The story's never shrinks.</summary>
    public ((float From, float To) Achievements, (float From, float To) Story) RecordProgress()
    {
        var account = Accounts.AccountData;
        var (achievements, story) = (account.achieveProgress, job.plotScore);
        account.achieveProgress = AchievementManager.Instance.CompletedShare;
        job.plotScore = Math.Max(story, job.plotProgress.Count / StoryLength);
        return ((achievements, account.achieveProgress), (story, job.plotScore));
    }

    private bool End(bool needTip, Action endRun)
    {
        if (isEnded)
        {
            return false;
        }

        isEnded = true;
        endRun();
        Accounts.AddStarDust(FinalGain, needTip, needFresh: true);
        return true;
    }
}
