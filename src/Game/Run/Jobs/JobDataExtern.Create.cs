/*
 * Builds a job's record and the hero that it sends into a run, from table rows, the rules of the
 * difficulty and the job's lasting increments. CreateJobData makes a record with a hero of
 * difficulty 0 and saves it; CreateHeroData is called again for each new run and replaces the
 * hero. It ends with InitInitialBuff, InitSkills and InitStartSkill, which read or fill the hero
 * just stored in the job, so they have to come after that assignment. CreateHeroData itself
 * doesn't save the job; its callers do.
 */
namespace Dusmere.Data;

using System;
using System.Linq;
using Dusmere.Difficulty;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>Makes the record of a job, and a fresh hero for each run.</summary>
public static partial class JobDataExtern
{
    /// <summary>
    /// Every hero gets these on top of what the job has earned: an increment of 2 gives 7 returns.
    /// </summary>
    private const int FreeBattleReturns = 5;
    private const float IndependentCriticalDamage = 2;

    public static JobData CreateJobData(Job_Type jobType)
    {
        var job = new JobData
        {
            jobType = (int)jobType,
            isUnlock = ConfigureManager.Instance.GetJob(jobType)?.isLock == 1 ? 0 : 1,
            _score = new ScoreData(),
            increment = new JobIncrement(),
        };
        // The hero and the chapters have to exist before the save below, which writes the whole
        // record.
        CreateHeroData(job, 0);
        JobDataChapter.InitChapters(job);
        JobDataIO.Save(job, GameMode.NormalMode);
        return job;
    }

    /// <summary>
    /// Replaces the job's hero with a new one for this difficulty. A missing player row is read as
    /// an empty one, and without rules for the difficulty the usual hand limit and full life apply.
    /// </summary>
    public static void CreateHeroData(JobData job, int difficulty)
    {
        var settings = ConfigureManager.Instance.defaultConfig;
        var row = ConfigureManager.Instance.GetPlayerConfig(job.jobType) ?? new PlayerConfig();
        var rules = DiffCultyManager.Instance.GetGameDifficulty(difficulty);
        // Stores an empty increment in a job that has none, so the reads below need no null
        // checks.
        var increment = job.increment ??= new JobIncrement();
        int maxHp = JobDataIncrement.GetJobMaxHpIncrement(job);
        var hero = new HeroData
        {
            job = job.jobType,
            maxHandCard = rules?.OpenChangeHandCardLimit == 1 ? rules.HandCardLimit : row.maxHandCard,
            StartHandNumber = row.StartHandNumber + job.drawCardIncrement,
            criticalDamage = row.CriticalDamage + increment.criticalDamageIncrement,
            IndependentCriticalDamage = IndependentCriticalDamage,
            medcamentBuyNum = 1,
            AtrributeManaNum = 1,
            AtrributeExpNum = 1,
            level = 1,
            MaxCritalRatio = settings.MaxCriticalRatio,
            MinCritalRatio = settings.MinCriticalRatio,
            hp = maxHp,
            maxhp = maxHp,
            action = JobDataIncrement.GetJobApIncrement(job),
            mp = JobDataIncrement.GetJobMaxManaIncrement(job),
            cardNum = JobDataIncrement.GetJobDrawCardIncrement(job, difficulty),
            coin = JobDataIncrement.GetGoldIncrement(job),
            maxDizziness = JobDataIncrement.GetJobMaxDizzinessIncrement(job),
            difficulty = difficulty,
            view = increment.viewIncrement + 1,
            refreshCardCost = settings.RefreshCardCost,
            ElementsNum = new Elements(),
            ElementsWeighIncrement = settings.ElementsWeigh.ToElementsInfo('|'),
            psionicNum = increment.psionicNumIncrement,
            BackBeforeBattleNum = increment.BackBeforeBattleNumIncrement + FreeBattleReturns,
            RefreshCardNum = increment.RefreshNum,
            KillMonsterDropMedicinePro = (int)(settings.KillMonsterDropPro * 100),
            RefreshEquipNum = increment.RefreshEquipNum,
            BackThisFloorNum = settings.defaultBackThisFloorNum + increment.backThisFloorIncrement,
            scoreData = new NewScoreData(),
        };
        if (DataCenter.Instance.IsNorMalMode())
        {
            // The hero gets this state when the job has already passed the same difficulty, and
            // only in normal mode.
            hero.isBrokenHeartMode = job.PassDiffuculty.Contains(difficulty) ? 1 : 0;
            // Difficulty 0, or one without rules, takes its key card from the common settings; the
            // others take it from their own row, or 0 when there is none.
            hero.keyCardId = rules is null or { Diff: 0 }
                ? settings.BrokenHeartModeKeyCardId
                : ConfigureManager.Instance.GetGameDifficulty(rules.Diff)?.BrokenHeartModeKeyCardId ?? 0;
        }

        if (DataCenter.Instance.IsFlipMode())
        {
            hero.cards.AddRange(FlipModeDeck.Draw(job));
        }
        else
        {
            hero.cards.AddRange(row.cardSlot.ToIntList('|').Select(card => CardManager.ExecuteAdvancedCard(card, job)));
            // Only the present life is lowered, not the maximum. Round takes halves to the even
            // number: 65 at 0.5 is 32.5 and gives 32.
            hero.hp = (int)MathF.Round(maxHp * (rules?.InithpPercent ?? 1));
            if (job.InheritCard != 0)
            {
                // The inherited card is added as it is, without the advance that the table's cards
                // go through.
                hero.cards.Add(job.InheritCard);
                AccountDataManager.Instance.UnLockCard(job.InheritCard);
            }
        }

        // From here on job._hero is the new hero, which the calls at the end of this method rely
        // on.
        job._hero = hero;
        job._lvlups.Clear();
        job._score = new ScoreData();
        // The job is tested in the loop's condition, so for any other job the loop doesn't run at
        // all.
        for (int i = 0; hero.job == (int)Job_Type.Elementalist && i < increment.startElementIncrement; i++)
        {
            AddRandomElement(hero.ElementsNum);
        }

        InitInitialBuff(job);
        // InitSkills clears the skill list and InitStartSkill only adds to it; in the other order
        // the start skills would be lost.
        InitSkills(job);
        InitStartSkill(job);
    }

    /// <summary>Rebuilds the runes that the job's runs begin with.</summary>
    public static void InitInitialBuff(JobData job)
    {
        var row = ConfigureManager.Instance.GetPlayerConfig(job.jobType) ?? new PlayerConfig();
        // Works without a hero too and then counts as difficulty 0.
        int difficulty = job._hero?.difficulty ?? 0;
        var runes = job.startRune;
        runes.Clear();
        runes.AddRange(row.startRune.ToIntList('|').Where(IsRune));
        if (job.InheritRune != 0)
        {
            runes.Add(job.InheritRune);
        }

        foreach (var (level, rune) in RunesByLevel(row.starRuneAfterUnlockDifficulty))
        {
            // Measured by the highest difficulty that the job may choose, not by that of the
            // present run.
            if (job.curCouldChoseMaxDifficultyLv >= level)
            {
                runes.Add(rune);
            }
        }

        runes.AddRange(job.increment?.runeIncrement ?? []);
        // The removal comes after the runes of the table, the inheritance and the increments, so
        // it can hit any of them, but the star runes added below are out of its reach.
        if (DiffCultyManager.Instance.GetGameDifficulty(difficulty)?.RemoveOrderRune == 1)
        {
            foreach (var (level, rune) in RunesByLevel(row.diffRemoveRune))
            {
                // Levels count from 1 here and difficulties from 0: an entry of level 3 takes
                // effect from difficulty 2 on. Remove takes out one copy only.
                if (difficulty + 1 >= level)
                {
                    runes.Remove(rune);
                }
            }
        }

        // The item that grants such an entry writes a rune's id into its star level.
        var account = AccountDataManager.Instance;
        runes.AddRange(account.AccountData.StarSkills
            .Where(entry => entry.JobType == job.jobType && IsRune(entry.StarLevel))
            .Select(entry => entry.StarLevel));
        // Has to come last, as it skips the runes that the list already holds.
        EquipStarSkills(job.jobType);
    }

    /// <summary>Adds the runes of the star levels that the job has reached.</summary>
    public static void EquipStarSkills(int job)
    {
        var account = AccountDataManager.Instance;
        // The runes go into the record that the account holds under this job number; without one
        // nothing happens.
        if (account.GetJob(job) is not { } record)
        {
            return;
        }

        // A cell with a single number names a rune, while one with '|' gives none: "12" yields 12
        // and "12|13" yields nothing.
        foreach (int rune in account.FreshHeroStarSkills(job).SelectMany(buff => buff.ToIntList('|').Take(buff.Contains('|') ? 0 : 1)))
        {
            if (!record.startRune.Contains(rune))
            {
                record.startRune.Add(rune);
                DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnGetRune, rune);
            }
        }
    }

    /// <summary>Gives the hero the skills of the job's star levels, in place of all others.</summary>
    public static void InitSkills(JobData job)
    {
        job._hero!.skills.Clear();
        job._hero.skills.AddRange(GetJobLevels(job).SelectMany(JobStarExtern.SkillIncrement));
    }

    /// <summary>
    /// Adds the skills of the job's row and of its increments; ids for which no skill can be made
    /// are left out. It clears nothing, so a second call without InitSkills would add them twice.
    /// </summary>
    public static void InitStartSkill(JobData job)
    {
        var ids = ConfigureManager.Instance.GetPlayerConfig(job.jobType)?.skillID.ToIntList('|') ?? [];
        job._hero!.skills.AddRange(ids
            .Concat(job.increment?.skillIncrement ?? [])
            .Select(SkillDataExtern.CreateSkillData)
            .OfType<SkillData>());
    }

    private static bool IsRune(int id) => ConfigureManager.Instance.GetRuneConfig()?.ContainsKey(id) == true;

    /// <summary>
    /// Reads entries of the form level;rune, parted by '|'. Entries without exactly two numbers are
    /// skipped: "3;501|7" gives only (3, 501).
    /// </summary>
    private static (int Level, int Rune)[] RunesByLevel(string? cell) =>
    [
        .. cell.ToParaList('|')
            .Select(entry => entry.ToIntList(';'))
            .Where(entry => entry.Count == 2)
            .Select(entry => (entry[0], entry[1])),
    ];

    private static void AddRandomElement(Elements elements)
    {
        switch (GlobalRandom.Current.Range(0, 3))
        {
            case 0:
                elements.Fire++;
                break;
            case 1:
                elements.Ice++;
                break;
            // Takes every number but 0 and 1, so each call adds exactly one element.
            default:
                elements.Electrical++;
                break;
        }
    }
}
