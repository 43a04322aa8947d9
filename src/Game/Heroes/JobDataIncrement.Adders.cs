/*
 * Changes the increments that a job carries into its runs. The number adders write back the old
 * value plus the change, held at 0 or above, while the list adders append an entry. Nearly all go
 * through Of, which creates the job's JobIncrement when it is missing and stores it there, so both
 * calls in one statement reach the same object. ResetAllTalentAndIncrement later replaces that
 * object as a whole. Nothing here saves.
 */
namespace Dusmere.Game;

using Dusmere.QellData;

public static partial class JobDataIncrement
{
    /// <summary>
    /// Stored without the base of 1 that GetViewIncrement adds: a stored 2 reads as 3.
    /// </summary>
    public static void AddViewIncrement(JobData job, int add) => Of(job).viewIncrement = Raised(Of(job).viewIncrement, add);

    public static void AddManaIncrement(JobData job, int add) => Of(job).manaIncrement = Raised(Of(job).manaIncrement, add);

    public static void AddUpLvRecoverIncrement(JobData job, int add) =>
        Of(job).upLvRecoverHpIncrement = Raised(Of(job).upLvRecoverHpIncrement, add);

    public static void AddKillMonsterGoldIncrement(JobData job, int add) =>
        Of(job).killMonsterDropGoldIncrement = Raised(Of(job).killMonsterDropGoldIncrement, add);

    public static void AddPassLayerGoldIncrement(JobData job, int add) =>
        Of(job).PassLayerGoldIncrement = Raised(Of(job).PassLayerGoldIncrement, add);

    public static void AddPsionicIncrement(JobData job, int add) => Of(job).psionicNumIncrement = Raised(Of(job).psionicNumIncrement, add);

    public static void AddRandomBuffNum(JobData job, int add) => Of(job).randomBuffNum = Raised(Of(job).randomBuffNum, add);

    public static void AddBackBeforeBattleNum(JobData job, int add) =>
        Of(job).BackBeforeBattleNumIncrement = Raised(Of(job).BackBeforeBattleNumIncrement, add);

    public static void AddBackThisFloorNum(JobData job, int add) =>
        Of(job).backThisFloorIncrement = Raised(Of(job).backThisFloorIncrement, add);

    public static void AddRefreshCardNum(JobData job, int add) => Of(job).RefreshNum = Raised(Of(job).RefreshNum, add);

    public static void AddRefreshEquipNum(JobData job, int add) => Of(job).RefreshEquipNum = Raised(Of(job).RefreshEquipNum, add);

    public static void AddStartElement(JobData job, int add) => Of(job).startElementIncrement = Raised(Of(job).startElementIncrement, add);

    public static void AddStartExpIncrement(JobData job, int add) => Of(job).startExpIncrement = Raised(Of(job).startExpIncrement, add);

    public static void AddPassDungeonAddExpIncrement(JobData job, int add) =>
        Of(job).passDungeonAddExpIncrement = Raised(Of(job).passDungeonAddExpIncrement, add);

    /// <summary>
    /// This count sits on the job itself, not in its JobIncrement, so replacing the increment
    /// doesn't clear it; the talent reset has to zero it separately.
    /// </summary>
    public static void AddBattleStartCardIncrement(JobData job, int add) => job.drawCardIncrement = Raised(job.drawCardIncrement, add);

    public static void AddCriticalDamageIncrement(JobData job, float add) =>
        Of(job).criticalDamageIncrement = float.Max(0, Of(job).criticalDamageIncrement + add);

    public static void AddPassDungeonRecoverHpIncrement(JobData job, float add) =>
        Of(job).passDungeonRecoverHpIncrement = float.Max(0, Of(job).passDungeonRecoverHpIncrement + add);

    /// <summary>
    /// Held between 0 and 1 because GetNowMonsterFearPercent subtracts it from 1: 0.9 plus 0.3 is
    /// stored as 1, which gives a factor of 0 and not a negative one.
    /// </summary>
    public static void AddMonsterFearPercentDecrease(JobData job, float add) =>
        Of(job).fearPercentDecrease = float.Clamp(Of(job).fearPercentDecrease + add, 0, 1);

    /// <summary>
    /// Unlike start runes, the same id can be listed more than once here.
    /// </summary>
    public static void AddStartSkillIncrement(JobData job, int id) => Of(job).skillIncrement.Add(id);

    public static void AddAdvancedCardIncrement(JobData job, AdvancedCard add) => Of(job).advancedCards.Add(add);

    /// <summary>
    /// Each call makes a new entry; a buff already in the pool keeps its own layer and weight and
    /// is not merged.
    /// </summary>
    public static void AddRandomBuff(JobData job, int id, int bufflayer, int buffweigh) =>
        Of(job).randomBuffPool.Add(new RandomBuffInfo { buffId = id, layer = bufflayer, weigh = buffweigh });

    /// <summary>
    /// A rune is listed once, so granting it again changes nothing.
    /// </summary>
    public static void AddStartRuneIncrement(JobData job, int id)
    {
        if (!Of(job).runeIncrement.Contains(id))
        {
            Of(job).runeIncrement.Add(id);
        }
    }

    /// <summary>
    /// The floor makes a change irreversible at times: 3 with -5 becomes 0, and adding 5 back gives
    /// 5, not 3.
    /// </summary>
    private static int Raised(int count, int add) => int.Max(0, count + add);
}
