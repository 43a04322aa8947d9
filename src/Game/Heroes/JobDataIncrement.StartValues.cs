/*
 * Works out the values a new hero of a job starts with. Each normally sums the job's table row and
 * what FromRunesAndStars finds for one JobIncrementKind; life, mana and gold add a stored
 * increment on top. Challenge mode and flip mode cut this short for gold and for card draw, with a
 * fixed number from the default config.
 */
namespace Dusmere.Game;

using System.Linq;
using Dusmere.Data;
using Dusmere.Difficulty;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>What a new hero of a job begins with: the table's value, raised by start runes, star levels and talents.</summary>
public static partial class JobDataIncrement
{
    public static int GetJobMaxHpIncrement(JobData job) =>
        Row(job).initialHp + FromRunesAndStars(job, JobIncrementKind.MaxHP) + job.hpIncrement;

    public static int GetJobMaxManaIncrement(JobData job) =>
        Row(job).initialMp + FromRunesAndStars(job, JobIncrementKind.MaxMana) + (job.increment?.manaIncrement ?? 0);

    public static int GetJobApIncrement(JobData job) => Row(job).initialAp + FromRunesAndStars(job, JobIncrementKind.MaxAP);

    public static int GetJobMaxDizzinessIncrement(JobData job) =>
        Row(job).initialMaxDizziness + FromRunesAndStars(job, JobIncrementKind.MaxDizziness);

    /// <summary>
    /// In challenge mode the configured coins replace the whole sum, so runes, stars and
    /// goldIncrement count for nothing.
    /// </summary>
    public static int GetGoldIncrement(JobData job) => DataCenter.Instance.IsChanllengeMode()
        ? ConfigureManager.Instance.defaultConfig.ChallengeModeStartCoin
        : Row(job).gold + FromRunesAndStars(job, JobIncrementKind.InitGold) + job.goldIncrement;

    public static int GetJobDrawCardIncrement(JobData job, int difficluty)
    {
        if (DataCenter.Instance.IsFlipMode())
        {
            return ConfigureManager.Instance.defaultConfig.FlipModeDrawCardNum;
        }

        var rules = DiffCultyManager.Instance.GetGameDifficulty(difficluty);
        // The difficulty replaces only the table's base: with a CardDrawNum of 4 and 1 from runes
        // and stars, the hero draws 5.
        int cards = DifficultyExtern.IsChangeCardDrawOpen(rules) ? rules!.CardDrawNum : Row(job).initialCardDrawPerTurn;
        return cards + FromRunesAndStars(job, JobIncrementKind.DrawCard);
    }

    private static PlayerConfig Row(JobData job) => ConfigureManager.Instance.GetPlayerConfig(job.jobType) ?? new PlayerConfig();

    /// <summary>
    /// Empty slots hold 0 and are skipped; a rune listed twice counts twice.
    /// </summary>
    private static int FromRunesAndStars(JobData job, JobIncrementKind kind) =>
        job.startRune.Where(rune => rune != 0)
            .Sum(rune => BuffManaager.ParseJobIncrement(ConfigureManager.Instance.GetRune(rune)?.effect, kind))
        + JobDataExtern.GetJobLevels(job).Sum(level => JobStarExtern.Increment(level, kind));
}
