namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>Draws the stories that cells and story houses tell, and starts them.</summary>
public sealed class RandomEventsManager : Singleton<RandomEventsManager>
{
    public const int NoEvent = -1;

    /// <summary>The two pools, as the column <c>isRandomEventBuilding</c> has them (against its name).</summary>
    public const int HousePool = 0;
    public const int CellPool = 1;

    private RandomEventRunTime? _currRandomEvent;

    /// <summary>Where the story is told: a cell of its own, or a house.</summary>
    private GridData? cell;
    private bool isHouse;

    /// <summary>Reads all pages now, so that a faulty one is logged at the start and not in the middle of a run.</summary>
    public void Init() => RandomEventStoryBoardManager.Instance.Init();

    public RandomEvent? GetRandomEvent(int id) => ConfigureManager.Instance.GetRandomEvent(id);

    /// <summary>The story that was started last; it stays after its end.</summary>
    public RandomEventRunTime? GetCurrentRunTime() => _currRandomEvent;

    public string GetCurrEventName() => _currRandomEvent?.Name ?? "C";

    /// <summary>A story of the pool by weight, from a family that this run has not met on a cell.</summary>
    public int RandomOneID(int currentFloor, List<int> hasAppear, int rType)
    {
        var finished = PlayerData.Instance.Job._finishRandom;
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

    /// <summary>
    /// The hero has stepped on a story cell. The cell remembers its story and the page, so that whoever closes the game
    /// before answering finds both again.
    /// </summary>
    public void RandomOne(int currentFloor, GridData onCell)
    {
        if (onCell.ramdomBuild is { page: > 0 } told && GetRandomEvent(told.randomId) is { } begun)
        {
            Start(begun, onCell, told.page);
            return;
        }

        int id = RandomOneID(currentFloor, [], CellPool);
        if (id == NoEvent || GetRandomEvent(id) is not { } row)
        {
            Debug.LogError("random event is zero");
            onCell.gridType = GridType.Ground;
            return;
        }

        onCell.ramdomBuild = new GridData.RamdomBuild { randomId = id };
        Start(row, onCell, row.startStoryboard);
        PlayerData.Instance.Job._finishRandom.Add(row.type);
        PlayerData.Instance.SaveData();
    }

    /// <summary>
    /// The hero has entered a story house, whose story was drawn with the floor. It goes on at the page on which he had left the game.
    /// </summary>
    public void RandomBuildRun(GridData house)
    {
        if (house.ramdomBuild is { randomId: not NoEvent } told && GetRandomEvent(told.randomId) is { } row)
        {
            Start(row, house, told.page > 0 ? told.page : row.startStoryboard);
        }
        else
        {
            Debug.LogError("该随机建筑中没有随机到随机事件，Please检查下数据");
        }
    }

    /// <summary>Starts a story without a draw and without noting it.</summary>
    public void DebugRunOne(int id)
    {
        if (GetRandomEvent(id) is { } row)
        {
            Start(row, null, row.startStoryboard);
        }
    }

    /// <summary>
    /// Notes with which page the story would go on after a restart; with 0 it is over, and only a house would tell it again.
    /// </summary>
    internal void KeepPage(int page)
    {
        if (cell is null)
        {
            return;
        }

        cell.ramdomBuild!.page = page;
        if (!isHouse)
        {
            cell.gridType = page != 0 ? GridType.RandomEvent : GridType.Ground;
        }
    }

    /// <summary>The player has answered a page: what comes of it depends on the place and the page, not on when he does.</summary>
    internal void OnAnswer(int page)
    {
        // Over, unless the outcome turns to another page.
        KeepPage(0);
        RandManager.Instance.RefreshSeedWithGift(cell, page);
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

    private void Start(RandomEvent row, GridData? onCell, int page)
    {
        (cell, isHouse) = (onCell, onCell?.gridType == GridType.RamdomBuild);
        KeepPage(page);
        _currRandomEvent = new RandomEventRunTime(row.ID, row.name ?? "", row.weight, page);
        _currRandomEvent.Run();
    }
}
