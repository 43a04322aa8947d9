namespace Dusmere.Game;

using System;
using System.Linq;
using Dusmere.Analytics;
using Dusmere.Data.MapCreate;
using Dusmere.QellData;

/// <summary>
/// One stay on the map, from its opening to the next fight or floor: what the hero sees, where he can go and what he can do
/// there. The scene and a simulated player drive the same object. All that lasts lies in the run's records.
/// </summary>
public sealed partial class Exploration
{
    private Exploration(Mapdata map, Dungeon floor)
    {
        Map = map;
        Floor = floor;
        Boss = new FloorBoss(map, floor);
    }

    public Mapdata Map { get; }

    public Dungeon Floor { get; }

    public FloorBoss Boss { get; }

    /// <summary>The hero's cell.</summary>
    public GridData Here => MapDataExtern.GetPlayerGrid(Map)!;

    public bool IsDoorOpen => Boss.IsDead;

    /// <summary>The hero has come back into the middle of a story, which will go on once he has arrived.</summary>
    public bool IsInStory { get; private set; }

    private static PlayerData Run => PlayerData.Instance;

    /// <summary>Opens the map of the floor in play, and makes it first if it has none. <see cref="Arrive"/> follows.</summary>
    public static Exploration Open(MapEntry entry)
    {
        Exploration? visit = null;
        RunSave.AsOne(done =>
        {
            var floor = Run.Floor;
            var map = Run.CurrentMap;
            bool isNewFloor = floor.level > 1 && map is null;
            if (map is not { allGrids.Count: > 0 })
            {
                map = Generate(floor);
            }

            visit = MapDataManager.Instance.Visit = new Exploration(map, floor);
            visit.ShowWhatIsKnown();
            if (entry == MapEntry.AfterBattle)
            {
                MapFights.CheckRecoverHpBuild(map);
            }

            if (isNewFloor)
            {
                Run.SaveData();
            }

            Run.Hero.LastBattleMonPos = null;
            visit.IsInStory = visit.Here.gridType == GridType.RandomEvent;
            done();
        });
        EventCenter.instance.Raise(new StatEventEnterDungon(visit!.Floor));
        return visit;
    }

    /// <summary>All that awaits the hero, one thing after the other. The scene takes the same three steps, at its own pace.</summary>
    public void Arrive() => SettleDebts(() => MapDataManager.Instance.GetLevelReward(FinishArrival));

    /// <summary>
    /// What the run still owes: level-ups, the reward of its start, and the end of the tale when the last boss is beaten.
    /// </summary>
    public void SettleDebts(Action then) => Run.CheckLvupData(() => Run.CheckHasInitialRewardToExcute(() =>
    {
        if (!Run.CheckPassClear())
        {
            then();
        }
    }));

    public void FinishArrival()
    {
        Floor.isHasEntered = 1;
        NoteKillsShown();
        DataChangeBroadcast.Instance.RaiseEvent(DataChangeType.OnKillMonsterNumChange);

        // Whoever left the game in the middle of a story is told it from the choice on, without taking a step.
        if (IsInStory)
        {
            SetPlayerGrid(Here);
        }
    }

    /// <summary>The player has seen the kills counted, so they are not counted up again at the next opening.</summary>
    public void NoteKillsShown() => Floor.DungkillMonsterNumForView = Floor.DungkillMonsterNum;

    /// <summary>The same for the door's first appearance.</summary>
    public void NoteDoorShown()
    {
        Floor.hasDoorAppear = 1;
        Run.SaveData();
    }

    private static Mapdata Generate(Dungeon floor)
    {
        RandManager.Instance.InitWithSavedKey();
        IMapCreator creator = floor switch
        {
            { isGuide: 1 } => new GuideMapCreator(),
            { isBoss: 1 } => new BossMapCreator(),
            _ => new MapCreator2(floor),
        };
        return creator.GenerateMap();
    }

    /// <summary>Towers and the key monster are seen from afar.</summary>
    private void ShowWhatIsKnown()
    {
        foreach (var cell in Map.Cells())
        {
            if (!Enum.IsDefined(cell.gridType))
            {
                Debug.LogError($"The cell {cell.x} {cell.y} is of the unknown kind {cell.gridType}.");
                cell.gridType = GridType.Ground;
            }

            if (cell.gridType == GridType.Enemy && !ConfigureManager.Instance.GetAllMonster().ContainsKey(cell.enermy?.monsterID ?? 0))
            {
                bool areKnown = Map.monsters.All(ConfigureManager.Instance.GetAllMonster().ContainsKey);
                MapDataExtern.PutMonster(cell, areKnown ? MapDataExtern.PopMonster(Map) : 0);
            }

            if (cell.gridType == GridType.WatchTower || MapDataExtern.IsKeyMonster(cell))
            {
                cell.isSearched = 1;
            }
        }

        MapDataExtern.SetPlayerPos(Map, Here, needSound: false);
    }
}
