namespace Dusmere.Difficulty;

using System.Collections.Generic;

/// <summary>The rules of one difficulty level. A new record holds those of level 0.</summary>
public sealed class GameDiffCulty
{
    public int Diff { get; set; }

    public int MonsterDiffulty { get; set; }

    public int BossDiffCulty { get; set; } = 1;

    /// <summary>The share of the maximum hit points that a run begins with.</summary>
    public float InithpPercent { get; set; } = 1;

    public float PassLayerHpRegainPercent { get; set; } = 1;

    public float LayerAdd { get; set; }

    public Dictionary<int, int> MonDropCardLimit { get; private set; } = [];

    public bool IsCanDropLvupCard { get; set; } = true;

    public int ReplaceEndBoss { get; set; } = -1;

    public int ReplaceEndBoss2 { get; set; }

    public int monsterLimit { get; set; } = -1;

    public int RemoveOrderRune { get; set; }

    public int HandCardLimit { get; set; } = 10;

    public int OpenChangeHandCardLimit { get; set; }

    public int OpenTwoBoss { get; set; }

    public int OpenPassCurseCard { get; set; }

    public int OpenBribeMonster { get; set; }

    public int OpenChangeCardDraw { get; set; }

    public int CardDrawNum { get; set; }

    public int OpenChangeDungeonNeedKillMonster { get; set; }

    public int NeedKillNum { get; set; } = 6;

    public int OpenInitialReward { get; set; }

    public int OpenRandomMap { get; set; }

    public int OpenMapEffect { get; set; }

    public int OpenRandomSeed { get; set; }

    /// <summary>The next level's rules begin as a copy of these.</summary>
    public GameDiffCulty Copy()
    {
        var copy = (GameDiffCulty)MemberwiseClone();
        copy.MonDropCardLimit = new(MonDropCardLimit);
        return copy;
    }
}
