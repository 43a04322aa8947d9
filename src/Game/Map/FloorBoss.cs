namespace Dusmere.Game;

using System.Linq;
using Dusmere.Data;
using Dusmere.QellData;

/// <summary>
/// The boss at the end of a map. He sleeps until enough monsters are beaten; then the fog lifts, the other monsters run away,
/// and he can be fought from anywhere. When he is beaten, the door stands in his place.
/// </summary>
public sealed class FloorBoss
{
    /// <summary>Seconds between the lifting of the fog and the flight of the monsters.</summary>
    private const float bossAppearDelayTime = 0.2f;

    private const float WakingTime = 0.8f;
    private const int LevelBeyondTheList = 5;

    private readonly Mapdata map;
    private readonly Dungeon floor;
    private bool isCalled;

    internal FloorBoss(Mapdata map, Dungeon floor)
    {
        this.map = map;
        this.floor = floor;

        // A challenge begins on a floor of shops, with nobody at its door.
        if (DataCenter.Instance.IsChanllengeMode() && floor.level == 1)
        {
            map.isBossDead = 1;
        }

        if (!IsDead && !Tables.GetAllMonster().ContainsKey(floor.boss))
        {
            floor.boss = DrawMissing();
        }

        bool isNew = map.bossGrid is null;
        Cell = map.bossGrid ??= new GridData { gridType = GridType.Boss };
        Cell.enermy ??= new GridData.Enermy();
        if (!IsDead && floor is { killBossNum: 1, boss2: not 0 } && Id != floor.boss2)
        {
            ResetBoss(floor.boss2);
        }
        else if (isNew || Id != floor.boss)
        {
            MapDataExtern.Init(Cell.enermy, floor.boss);
        }
    }

    /// <summary>His cell lies outside the grid.</summary>
    public GridData Cell { get; }

    public int Id => Cell.enermy!.monsterID;

    public bool IsDead => MapDataExtern.IsBossDead(map);

    public bool IsAwake => !IsDead && DungeonExtern.HasBossAwakeLogic(floor);

    /// <summary>He has been called, and is not up yet.</summary>
    public bool IsWaking => isCalled && !IsAwake && !IsDead;

    /// <summary>Where two bosses wait, nobody is left who could take the place of one.</summary>
    public bool CanBeDrawnAnew => !IsDead && floor.boss2 == 0;

    /// <summary>Whether enough monsters are beaten. A story can take kills away, so having none left to beat counts too.</summary>
    public bool IsBossNeedSpawn =>
        floor.DungkillMonsterNum >= floor.needKillNum || floor.hasClearMonster == 1 || MapDataExtern.GetAliveMonsterNum(map) == 0;

    private static ConfigureManager Tables => ConfigureManager.Instance;

    private static PlayerData Run => PlayerData.Instance;

    /// <summary>Wakes him if it is time.</summary>
    public void CheckBossSpawn()
    {
        if (!isCalled && IsBossNeedSpawn)
        {
            OpenAllGridAndSpawnBoss();
        }
    }

    public void OpenAllGridAndSpawnBoss()
    {
        if (IsDead)
        {
            return;
        }

        isCalled = true;
        MapDataExtern.SetAllSearched(map);
        if (floor.hasClearMonster == 0)
        {
            EventCenter.instance.Raise(new MapEventCloseAgent());
            floor.hasBossAwakeView = 1;
            Run.SaveData();
            RunStage.Current.CallLater(bossAppearDelayTime, ClearMonsters);
        }

        RunStage.Current.CallLater(bossAppearDelayTime, SpawnBoss);
    }

    public void Fight()
    {
        if (IsAwake)
        {
            MapFights.Fight(Id, Cell);
        }
    }

    /// <summary>Draws among the bosses of his level who waits here; it can be himself again.</summary>
    public void DrawAnew()
    {
        if (!CanBeDrawnAnew || Tables.GetMonster(Id) is not { } row)
        {
            return;
        }

        int id = SpecialMonsterManager.Instance.GetRandomMonsterByTypeAndLevel(row.type, row.level);
        if (id != SpecialMonsterManager.None)
        {
            ResetBoss(id);
            EventCenter.instance.Raise(new MapEventBossChanged());
            DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnFrenshWorldUi);
            CheckBossSpawn();
        }
    }

    private void ResetBoss(int id)
    {
        MapDataExtern.Init(Cell.enermy!, id);
        floor.boss = id;
        floor.isBossHasAppear = 0;
        isCalled = false;
    }

    private void ClearMonsters()
    {
        floor.hasClearMonster = 1;
        MapDataExtern.KillAllMonsters(map);
        EventCenter.instance.Raise(new MapEventOpenAgent());
    }

    private void SpawnBoss()
    {
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnSpawnBoss, floor.isBoss == 1);
        if (!IsAwake)
        {
            RunStage.Current.CallLater(WakingTime, () =>
            {
                floor.isBossHasAppear = 1;
                Run.SaveData();
            });
        }
    }

    /// <summary>A stored run may name a boss that the tables have lost.</summary>
    private int DrawMissing()
    {
        int level = (Tables.GetChapterConfig(1)?.bosslv).ToIntList('|').Skip(floor.level - 1).FirstOrDefault(LevelBeyondTheList);
        var special = SpecialMonsterManager.Instance;
        int type = ChapterDataExtern.IsLastLevel(Run.currentChapter!)
            ? SpecialMonsterManager.FinalBossType
            : SpecialMonsterManager.BossType;
        int id = special.GetRandomMonsterByTypeAndLevel(type, level);
        return id != SpecialMonsterManager.None ? id : special.GetRandomMonsterByTypeAndLevel(SpecialMonsterManager.BossType, level);
    }
}
