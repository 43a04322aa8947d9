/*
 * Turns what a run achieved into star dust. CaculateReward clears the last result and records each
 * kind through AddPart or AddFixedPart; both end in AddDust, which stores the part but adds it to
 * the total only if the kind counts for the outcome. GetDustNum and TotalDust then read that
 * result until the next computation replaces it. A stored part may therefore be missing from the
 * total.
 */
namespace Dusmere.Game;

using System;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

public sealed partial class ScoreManager
{
    private const int LegendLevel = 4;
    /// <summary>
    /// Used when the job's config has no cardSlot.
    /// </summary>
    private const int DefaultCardSlots = 8;
    /// <summary>
    /// Compared with the levels of both cards and runes.
    /// </summary>
    private const int EpicLevel = 3;

    // One part for each kind; all first passes of a difficulty share the place of the first.
    private readonly int[] parts = new int[(int)ScoreType.GetGoldCount + 1];
    private int totalDust;

    /// <summary>The parts that count for this outcome, added up.</summary>
    public int TotalDust => totalDust;

    public int GetCanUpgradeCardNum(HeroData hero) => hero.cards.Count(id => Tables.GetNewCard(id).IsCanUpGrade());

    public int GetEpicRuneNum(JobData job) => CountRunes(job, EpicLevel);

    public int GetLengendRuneNum(JobData job) => CountRunes(job, LegendLevel);

    /// <summary>The part of a kind in the last computation.</summary>
    public int GetDustNum(ScoreType type) => PlayerData.Instance.JobData is null || !Enum.IsDefined(type)
        ? 0
        : parts[(int)(IsFirstPass(type) ? ScoreType.FirstPassDifficulty0 : type)];

    /// <summary>Computes all parts anew. Grants and saves nothing; with <paramref name="isRepop"/> it notes nothing either.</summary>
    public void CaculateReward(ScoreData data, bool isWin, bool isRepop)
    {
        // Cleared before the check below, so that without a job or hero the figures of the last
        // run do not remain.
        Array.Clear(parts);
        totalDust = 0;
        if (PlayerData.Instance is not { JobData: { } job, heroData: { } hero })
        {
            return;
        }

        var settings = Tables.defaultConfig;
        var account = AccountDataManager.Instance.AccountData;
        var mode = DataCenter.Instance.NowGameMode;
        AddPart(ScoreType.KillCreep, data.monsterNum, isWin);
        AddPart(ScoreType.KillBoss, data.bossNum, isWin);
        AddPart(ScoreType.KillLord, data.killEndBossNum, isWin);
        AddPart(ScoreType.KillFinalLord, data.killHideEndBossNum, isWin);
        if (mode == GameMode.NormalMode)
        {
            // The entries of cardSlot are parted by '|', and only cards beyond their number count.
            // With 8 entries and 11 cards the count is 3; a smaller deck gives 0.
            int slots = Tables.GetPlayerConfig(hero.job)?.cardSlot is { } cell ? cell.ToParaList('|').Count : DefaultCardSlots;
            AddPart(ScoreType.GetCardCount, Math.Max(hero.cards.Count - slots, 0), isWin);
        }

        // Both deck limits are exclusive: a deck of exactly MicroDeck cards is not a micro one.
        AddPart(ScoreType.MicroDeck, hero.cards.Count < settings.MicroDeck ? 1 : 0, isWin);
        AddPart(ScoreType.GiantDeck, hero.cards.Count > settings.GiantDeck ? 1 : 0, isWin);
        AddPart(ScoreType.NoUpgradDeck, hero.updateCardNum == 0 ? 1 : 0, isWin);
        if (mode == GameMode.NormalMode || (mode == GameMode.FlipMode && isWin))
        {
            AddPart(ScoreType.EpicDeckCount, GetEpicCardNum(hero), isWin);
        }

        AddPart(ScoreType.GetRuneCount, HeroExtern.GetGetRuneNum(job._hero ?? hero), isWin);
        // A first pass pays only while fewer difficulty rewards are noted than the level's place,
        // counted from 1 and capped at OpenDifficultyNum. At difficulty 2 with 2 noted, 2 < 3
        // pays; with 3 noted it does not, given at least 3 open levels.
        if (mode != GameMode.FlipMode && isWin
            && account.scoreDifficultyRewards.Count < Math.Min(hero.difficulty + 1, settings.OpenDifficultyNum))
        {
            var firstPass = ScoreType.FirstPassDifficulty0 + hero.difficulty;
            int dust = parts[(int)ScoreType.FirstPassDifficulty0] = (int)DiffPowerScore(firstPass);
            // AddDust would store the part under the level's own kind, so the sum is done by hand.
            // The run is known to be won here, which leaves types 0 and 2, and a kind without a
            // row counts too, unlike in AddDust.
            totalDust += Tables.GetScoreConfig(firstPass)?.calculateType is null or 0 or 2 ? dust : 0;
        }

        if (account.passAllChapterNum == 0)
        {
            // The dust comes back even when the outcome keeps it out of the total, and that amount
            // is what gets noted.
            int dust = AddFixedPart(ScoreType.FirstGame, isWin);
            account.firstGameScore = isRepop ? account.firstGameScore : dust;
        }

        if (mode == GameMode.FlipMode && account.HasGetDayFirstReward == 0)
        {
            AddFixedPart(ScoreType.DayFirstPass, isWin);
        }
    }

    /// <summary>Adds the number when its row counts for this outcome: 0 on a win, 1 on a loss, 2 always.</summary>
    public void ExcuteAdd(ref int totalDust, int addNum, bool isWin, int calculateType)
    {
        if (calculateType == 2 || calculateType == (isWin ? 0 : 1))
        {
            totalDust += addNum;
        }
    }

    public int GetEpicCardNum(HeroData hero) => hero.cards.Count(id => Tables.GetNewCard(id)?.CardLevel == EpicLevel);

    /// <summary>
    /// Relies on the first passes standing in one unbroken row in the enum, as does adding the
    /// difficulty to FirstPassDifficulty0.
    /// </summary>
    internal static bool IsFirstPass(ScoreType type) => type is >= ScoreType.FirstPassDifficulty0 and <= ScoreType.FirstPassDifficulty10;

    /// <summary>
    /// A job without a hero has 0, and an id without a rune row matches no level.
    /// </summary>
    private static int CountRunes(JobData job, int level) =>
        job._hero?.EquipRunes.Count(id => Tables.GetRune(id)?.level == level) ?? 0;

    /// <summary>
    /// Cut to a whole number only after multiplying: 1.5 for each of 3 gives 4, where cutting first
    /// would give 3.
    /// </summary>
    private void AddPart(ScoreType type, int count, bool isWin) => AddDust(type, (int)(DiffPowerScore(type) * count), isWin);

    /// <summary>A part that no difficulty raises.</summary>
    private int AddFixedPart(ScoreType type, bool isWin) => AddDust(type, Tables.GetScoreConfig(type)?.starCoin ?? 0, isWin);

    private int AddDust(ScoreType type, int dust, bool isWin)
    {
        parts[(int)type] = dust;
        // A kind without a row gets -1, which fits neither outcome, so its part is stored but
        // stays out of the total.
        ExcuteAdd(ref totalDust, dust, isWin, Tables.GetScoreConfig(type)?.calculateType ?? -1);
        return dust;
    }
}
