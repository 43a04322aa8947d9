namespace Dusmere.Data;

using System.Collections.Generic;
using Dusmere.Game;
using Dusmere.QellData;

/// <summary>The recipe of one floor, as its chapter and difficulty give it.</summary>
public sealed partial class DungGenerateConfig
{
    public int chapterId { get; set; }

    /// <summary>The floor's number, from 1.</summary>
    public int Level { get; set; }

    public int SeceneId { get; set; }

    /// <summary>The sum of <see cref="MonsterLimitInfo"/>.</summary>
    public int MonsterNum { get; set; }

    public List<MonLimit> MonsterLimitInfo { get; } = [];

    public IntRange LvlRng { get; set; }

    public IntRange TotalLvlRng { get; set; }

    /// <summary>How many of each house.</summary>
    public Dictionary<GridType, int> Houses { get; } = [];

    public int ChestNum => GetNum(GridType.Chest);

    public int CardShopNum => GetNum(GridType.CardShop);

    public int MonasteryNum => GetNum(GridType.Monastery);

    /// <summary>Cells on which a story waits.</summary>
    public int RandomNum { get; set; }

    public bool isBoss { get; set; }

    public int bossLevel { get; set; }

    public int InvisibleMonsterNum { get; set; }

    /// <summary>Where the covered cells begin among the ground cells, most walked first; from 0 to 1.</summary>
    public float MinFogIndex { get; set; }

    public float MaxFogIdnex { get; set; }

    /// <summary>The share of all cells that become walls.</summary>
    public float wallDen { get; set; }

    public int needKillNum { get; set; }

    public int rewardPsionicNum { get; set; }

    public int ExclisiveBuildingNum { get; set; }

    /// <summary>The monster that carries a key card; drawn with the others.</summary>
    public int KeyMonsterId { get; set; }

    public int GetNum(GridType house) => Houses.GetValueOrDefault(house);
}
