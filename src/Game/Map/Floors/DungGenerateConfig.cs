namespace Dusmere.Data;

using System.Collections.Generic;
using Dusmere.Game;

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

    public int ChestNum { get; set; }

    public int CardShopNum { get; set; }

    public int BlackSmithNum { get; set; }

    public int AttributeShopNum { get; set; }

    public int MonasteryNum { get; set; }

    public int HealthPoolNum { get; set; }

    public int BandageNum { get; set; }

    /// <summary>Cells on which a story waits.</summary>
    public int RandomNum { get; set; }

    /// <summary>Houses in which a story waits.</summary>
    public int RandomBuildNum { get; set; }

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

    public int WishingWellNum { get; set; }

    public int artifactShopNum { get; set; }

    /// <summary>The monster that carries a key card; drawn with the others.</summary>
    public int KeyMonsterId { get; set; }
}
