namespace Dusmere.Game.Tests.Run;

using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>The shipped tables, with round numbers and little chance in those rows on which <see cref="RunScene"/> plays.</summary>
internal static class PlainTables
{
    /// <summary>The tale's only harder telling; a new floor heals a fifth of the life.</summary>
    public const int Difficulty = 1;
    public const string Rules = "PassLayerHpAddDel;0.2";

    /// <summary>With 100 life, a stun meter of 100 and no experience to leave.</summary>
    public const int Monster = 1101;

    /// <summary>What the row of a table is called that a test writes.</summary>
    public const int Written = 99;

    /// <summary>The warrior's first rune. It does nothing, and he loses it where the rules take a rune away.</summary>
    private const int FirstRune = 98;

    public static void Write(ConfigureManager tables)
    {
        WriteHero(tables);
        var monster = tables.monsterConfig[Monster] = tables.monsterConfig[Monster].Clone();
        monster.hp = monster.MaxDizziness = 100;
        monster.expDrop = 0;
        var floors = tables._allChapters[1] = tables._allChapters[1].Clone();
        floors.ConditionOfBoss = "5|5|5";
        const int FirstEnd = (int)ScoreType.FirstPassDifficulty1;
        var score = tables._clearningScore[FirstEnd] = tables._clearningScore[FirstEnd].Clone();
        (score.starCoin, score.isRewardAddition) = (100, 1);
        tables.defaultConfig.CurseCardPool = "951";

        var row = tables._allDifficulties[Difficulty] = tables._allDifficulties[Difficulty].Clone();
        row.effect = Rules;
        row.ChestNum = row.CardshopNum = row.runeShopNum = row.RandomEventNum = row.blacksmith = row.attributeShop = row.Monastery
            = row.Healthpool = row.RandomEventBuildingNum = "1;1|1;1|1;1";
        row.ChestNumTotal = row.CardshopTotal = row.runeShopTotal = row.RandomEventtotal = row.blacksmithTotal = row.attributeShopTotal
            = row.MonasteryTotal = row.HealthpoolTotal = row.RandomEventBuildingtotal = "0;9";
        (row.UnsureBuilding, row.UnsureBuildingPool, row.MimicAttackChance) = ("0|0|0", "3|3|3", "0|0|0");
        (row.shopMeteorNum, row.shopMeteorPrice, row.meteorIncrementCoe) = ("1;1;1", "40;40;40", -1);
        (row.RewardAddition, row.PassRewardItemId, row.BrokenHeartModePassSkinReward) = (0, "1-3201", 30);
        row.BrokenHeartModeKeyMonsterPool = "1109|2107|3107";
    }

    /// <summary>Writes "column=value" into a row.</summary>
    public static void WriteColumns(object row, IEnumerable<string> columns)
    {
        foreach (string[] pair in columns.Select(static column => column.Split('=')))
        {
            var field = row.GetType().GetProperty(pair[0])!;
            field.SetValue(row, Convert.ChangeType(pair[1], field.PropertyType, CultureInfo.InvariantCulture));
        }
    }

    private static void WriteHero(ConfigureManager tables)
    {
        var hero = tables.playerConfig[(int)Job_Type.Warrior] = tables.playerConfig[(int)Job_Type.Warrior].Clone();
        (hero.initialHp, hero.initialCardDrawPerTurn, hero.maxHandCard, hero.cardSlot) = (80, 5, 10, "101|101|105");
        (hero.startRune, hero.diffRemoveRune) = ($"{FirstRune}", $"2;{FirstRune}");
        hero.initBuff = hero.starRuneAfterUnlockDifficulty = hero.skillID = "";
        tables.runeConfig[FirstRune] = new Rune { ID = FirstRune, effect = "" };
        foreach (int level in (int[])[102, 103, 104])
        {
            var gain = tables.LevelUpConfig[level] = tables.LevelUpConfig[level].Clone();
            (gain.exp, gain.hp, gain.HpRecover, gain.PassReturnGoldNum) = (10, 4, 3, 30);
        }
    }
}
