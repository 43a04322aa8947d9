namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>Draws the stories that cells and story houses tell, and starts them.</summary>
public sealed class RandomEventsManager : Singleton<RandomEventsManager>
{
    public const int NoEvent = -1;

    /// <summary>The two pools, as the column <c>isRandomEventBuilding</c> has them (against its name).</summary>
    public const int HousePool = 0;
    public const int CellPool = 1;

    private RandomEventRunTime? _currRandomEvent;

    /// <summary>Reads all pages now, so that a faulty one is logged at the start and not in the middle of a run.</summary>
    public void Init() => RandomEventStoryBoardManager.Instance.Init();

    public RandomEvent? GetRandomEvent(int id) => ConfigureManager.Instance.GetRandomEvent(id);

    /// <summary>The story that was started last; it stays after its end.</summary>
    public RandomEventRunTime? GetCurrentRunTime() => _currRandomEvent;

    public string GetCurrEventName() => _currRandomEvent?.Name ?? "C";

    /// <summary>A story of the pool by weight, from a family that this run has not met on a cell.</summary>
    public int RandomOneID(int currentFloor, List<int> hasAppear, int rType)
    {
        List<int> finished = PlayerData.Instance.Job._finishRandom;
        List<RandomEvent> rows =
        [
            .. ConfigureManager.Instance.GetAllRandomEvents().Values.Where(row => row.weight != 0
                && row.isRandomEventBuilding == rType
                && !finished.Contains(row.type)
                && !hasAppear.Contains(row.ID)
                && IsCouldAppearInThisDungeon(row, currentFloor)),
        ];
        if (rows.Count == 0)
        {
            Debug.LogError("There is NO MORE RandomEvent Config for the floor:" + currentFloor);
            return NoEvent;
        }

        return rows.RandMgrPop(rows.ConvertAll(row => row.weight), popout: true, isUseSeed: true)?.ID ?? NoEvent;
    }

    /// <summary>The hero has stepped on a story cell.</summary>
    public void RandomOne(int currentFloor)
    {
        int id = RandomOneID(currentFloor, [], CellPool);
        if (id == NoEvent || GetRandomEvent(id) is not { } row)
        {
            Debug.LogError("random event is zero");
            return;
        }

        Start(row);
        PlayerData.Instance.Job._finishRandom.Add(row.type);
        PlayerData.Instance.SaveData();
    }

    /// <summary>The hero has entered a story house, whose story was drawn with the floor.</summary>
    public void RandomBuildRun(int id)
    {
        if (id == NoEvent)
        {
            Debug.LogError("该随机建筑中没有随机到随机事件，Please检查下数据");
            return;
        }

        DebugRunOne(id);
    }

    /// <summary>Starts a story without a draw and without noting it.</summary>
    public void DebugRunOne(int id)
    {
        if (GetRandomEvent(id) is { } row)
        {
            Start(row);
        }
    }

    private static bool IsCouldAppearInThisDungeon(RandomEvent row, int floor)
    {
        switch (row.floor.ToIntList('|'))
        {
            case [var only]:
                return floor == only;
            case [var first, var last]:
                return first <= floor && floor <= last;
            default:
                Debug.LogError("随机事件表的出现层数这一个数据填写有误，事件ID为" + row.ID);
                return false;
        }
    }

    private void Start(RandomEvent row)
    {
        _currRandomEvent = new RandomEventRunTime(row.ID, row.name ?? "", row.weight, row.startStoryboard);
        _currRandomEvent.Run();
    }
}
