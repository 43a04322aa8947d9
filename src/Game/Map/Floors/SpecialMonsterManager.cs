namespace Dusmere.Game;

using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Dusmere.Data;
using Dusmere.Difficulty;
using Dusmere.QellData;

/// <summary>Draws the monsters that no recipe lists: hidden ones, mimics, summoned ones and new bosses. No seed decides them.</summary>
public sealed partial class SpecialMonsterManager : Singleton<SpecialMonsterManager>
{
    /// <summary>What a draw from an empty pool gives.</summary>
    public const int None = -1;

    public const int OrdinaryType = 0;
    public const int BossType = 1;
    public const int FinalBossType = 2;
    public const int InvisibleMonsterType = 3;
    public const int ChestMonsterType = 4;

    private static ConfigureManager Tables => ConfigureManager.Instance;

    private static JobData? Job => AccountDataManager.Instance.CurrentJob;

    private static Dungeon Floor => PlayerData.Instance.Floor;

    private static int ChapterId => JobDataExtern.GetCurrentChapterId(PlayerData.Instance.Job);

    private static int Difficulty => Job?._hero?.difficulty ?? 0;

    /// <summary>The monsters of a type and scene: of one level, or with <paramref name="orderLevel"/> 0 of the floor's levels.</summary>
    public List<int> GetOrderMonsterPool(int monsterType, int chapterId, int sceneId, int dungeonLevel, int orderLevel)
    {
        string scene = sceneId.ToString(CultureInfo.InvariantCulture);

        // The floor's key is there once: nobody who looks like its keeper may join him.
        int? key = PlayerData.Instance.currentDung?.keyMonsterId;
        return
        [
            .. Tables.GetAllMonster().Values
                .Where(row => row.type == monsterType && row.ID != key
                    && row.map?.Contains(scene) == true && row.Chapter.ToIntList(';').Contains(Difficulty + 1))
                .Where(row => orderLevel == 0 ? IsInCurentDungLevelRange(row.level, chapterId, dungeonLevel) : row.level == orderLevel)
                .Select(row => row.ID),
        ];
    }

    public bool IsInCurentDungLevelRange(int monsterLv, int curChapter, int dungeonLevel) =>
        OnFloor(Tables.GetChapterConfig(curChapter)?.monRng, dungeonLevel).ToIntList(';') is [int lowest, int highest]
            ? monsterLv >= lowest && monsterLv <= highest
            : monsterLv == 0;

    public int GetRandomMonsterByType(int monsterType) =>
        GetRandomMonsterByTypeAndChapterAndDungeonLevel(monsterType, ChapterId, Floor.level, Floor.secene);

    public int GetRandomMonsterByTypeAndLevel(int monsterType, int monsterlevel) =>
        GetRandomMonsterByTypeAndLevel(monsterType, monsterlevel, ChapterId, Floor.secene);

    public int GetRandomMonsterByTypeAndLevel(int monsterType, int monsterlevel, int chapterId, int sceneId) =>
        Pick(GetOrderMonsterPool(monsterType, chapterId, sceneId, 0, monsterlevel));

    public int GetRandomMonsterByTypeAndChapterAndDungeonLevel(int monsterType, int chapterId, int dungeonLevel, int sceneId) =>
        Pick(GetOrderMonsterPool(monsterType, chapterId, sceneId, dungeonLevel, 0));

    public int GetAInvisibleMonster() => GetRandomMonsterByType(InvisibleMonsterType);

    public int GetAChestMonster() => GetRandomMonsterByType(ChestMonsterType);

    /// <summary>The floor's next hidden monster; the caller takes it out of the pool.</summary>
    public int GetAInvisibleMon() => Floor.InvisibleMonstersPool is [int next, ..] ? next : GetAInvisibleMonster();

    /// <summary>The floor's next mimic; the caller takes it out of the pool.</summary>
    public int GetAChestMonByLevel() =>
        Floor.ChestMonstersPool is [int next, ..] pool && !pool.Contains(None) ? next : GetAChestMonster();

    /// <summary>How many hidden monsters of which level a floor has.</summary>
    public List<MonLimit> GetLimitInfo(int curChapterId, int dungeonLevel)
    {
        var items = OnFloor(Tables.GetChapterConfig(curChapterId)?.InvisibleMonsterControl, dungeonLevel).ToParaList(';');
        return items.Exists(item => item.Contains("-1"))
            ? []
            : [.. items.Select(item => item.ToIntList(':')).Where(pair => pair.Count == 2).Select(pair => new MonLimit(pair[0], pair[1]))];
    }

    public List<int> ExcuteCurDungeonInvisibleMons(int curChapterId, int dungeonLevel, int sceneId) =>
    [
        .. GetLimitInfo(curChapterId, dungeonLevel)
            .SelectMany(quota => Enumerable.Repeat(quota.MonLevel, quota.MonNum))
            .Select(level => GetRandomMonsterByTypeAndLevel(InvisibleMonsterType, level, curChapterId, sceneId)),
    ];

    /// <summary>A mimic for every chest, the weakest first.</summary>
    public List<int> ExcuteCurDungeonChestMons(int chapterId, int dungeonLevel, int needNum, int sceneId) =>
    [
        .. Enumerable.Range(0, needNum)
            .Select(_ => GetRandomMonsterByTypeAndChapterAndDungeonLevel(ChestMonsterType, chapterId, dungeonLevel, sceneId))
            .OrderBy(id => id == None ? 0 : Tables.GetMonster(id)!.level),
    ];

    /// <summary>Draws whether a chest hides a mimic.</summary>
    public bool IsNeedAMonster()
    {
        int level = DiffCultyManager.Instance.GetGameDifficulty(Difficulty)?.Diff ?? 0;
        string? chances = Tables.GetGameDifficulty(level)?.MimicAttackChance ?? Tables.GetChapterConfig(ChapterId)?.MimicAttackChance;
        string? chance = OnFloor(chances, DataCenter.Instance.IsChanllengeMode() ? 1 : Floor.level);
        return GlobalRandom.Current.Range(0, 101) < (chance is null ? 0 : (int)(chance.ToFloat() * 100));
    }

    /// <summary>A hidden monster shows itself; the fight begins when the player has seen it.</summary>
    public void TriggerInvisibleMonster(GridData grid, int monId)
    {
        if (monId != None && Tables.GetMonster(monId) is { } monster)
        {
            new InvisibleMonsterPrompt(monster, () => MapFights.Fight(monId, grid)).Ask();
        }
    }

    private static int Pick(List<int> pool) => pool.Count > 0 ? pool.RandomPop() : None;

    private static string? OnFloor(string? cell, int level) => cell.ToParaList('|').ElementAtOrDefault(level - 1);
}
