namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Data;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>
/// The run is won. Confirming walks through what that has earned, one notice after another, and only then pays it and ends
/// the run: a game that is closed before comes back here.
/// </summary>
public sealed class ChapterClearPrompt : Prompt
{
    private const int LastOrdinaryFloor = 3;

    private readonly JobData job = PlayerData.Instance.Job;
    private readonly int floor = PlayerData.Instance.Floor.level;
    private bool isConfirmed;

    /// <summary>The hero has come through the last page of a tale that he had passed before.</summary>
    public bool IsLastPage => HeroExtern.IsBrokenHeartState(PlayerData.Instance.Hero) && floor == ChapterDataExtern.LastPage;

    /// <summary>The film that ends a tale; the two modes have none.</summary>
    public FilmType? Film => IsTale ? IsLastPage ? FilmType.GoodEnding : FilmType.BadEnding : null;

    public override IEnumerable<Answer> Answers => [new(nameof(Confirm), Confirm)];

    private static bool IsTale => DataCenter.Instance.IsNorMalMode();

    private static AccountData Account => AccountDataManager.Instance.AccountData;

    private static DefaultConfigure Settings => ConfigureManager.Instance.defaultConfig;

    private int Level => job._hero!.difficulty;

    private bool NeedPopUnlockDifficultyPanel => !JobDataExtern.IsMaxDifficulty(job) && job.curCouldChoseMaxDifficultyLv == Level;

    private bool NeedPopUnlockBrokenStatePanel => !job.PassDiffuculty.Contains(Level);

    /// <summary>Notes that the film is being shown; tells whether it had been before, and so may be skipped.</summary>
    public bool WatchFilm() => Film is { } film && AccountDataExtern.WatchFilm(film);

    public void ShowScore(Action then)
    {
        bool isFirstPass = floor == ChapterDataExtern.LastPage
            ? !job.PassBrokenState.Contains(Level)
            : floor == LastOrdinaryFloor && !job.PassDiffuculty.Contains(Level);
        new ScoreNotice(isFirstPass, isWin: true).Ask(then);
    }

    public void Confirm()
    {
        if (!IsOpen || isConfirmed)
        {
            return;
        }

        isConfirmed = true;
        Flow.ForEach([.. Earnings()], static (earning, next) => earning.Ask(next), () =>
        {
            JobDataExtern.PassAchapter(job, IsLastPage);
            RunRoads.GoHome();
        });
    }

    private IEnumerable<Prompt> Earnings()
    {
        if (DataCenter.Instance.IsChanllengeMode() && Account.HasGetChallengeModeDayFirstReward == 0)
        {
            yield return new SkinStampsNotice(Settings.ChallengeModeDayFirstPassRewardNum);
        }

        if (DataCenter.Instance.IsFlipMode() && Account.HasGetDayFirstReward == 0)
        {
            yield return new DarkMeteorsNotice(Settings.FlipModeDayFirstPassRewardNum);
        }

        if (!IsTale)
        {
            yield break;
        }

        yield return new MeteorsNotice(job._hero!.MeteorNum);
        if (JobDataExtern.IsDarkTale(Level))
        {
            yield return new DarkMeteorsNotice(Settings.DarkTalePassExtraRewardNum);
        }

        if (IsLastPage)
        {
            yield return new SkinStampsNotice(JobDataExtern.GetBrokenHeartStamps(Level));
        }

        if (!job.GetRewardDifficulty.Contains(Level))
        {
            yield return new FirstClearGiftPrompt(job, Level);
        }

        if (NeedPopUnlockDifficultyPanel)
        {
            yield return new DifficultyOpenedNotice(Level + 1);
        }

        if (NeedPopUnlockBrokenStatePanel)
        {
            yield return new LastPageOpenedNotice(Level);
        }
    }
}
