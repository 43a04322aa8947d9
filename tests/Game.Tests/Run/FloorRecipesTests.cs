/*
 * Checks how CreateGenerateConfig turns the text columns of a chapter row into floors. Each test
 * alters its own clone of chapter 1, in which "|" parts the floors and ";" the numbers within an
 * entry.
 */
namespace Dusmere.Game.Tests.Run;

using System.Linq;
using Dusmere.Data;
using Dusmere.ProtoConfig;
using Xunit;
using static RunGame;

public sealed class FloorRecipesTests
{
    [Fact]
    public void A_boss_floor_has_no_monsters_or_shops_and_the_counts_keep_to_their_total()
    {
        using var game = OnMap();
        // The 0 in sceneLevel leaves the second floor's scene to be chosen. Three counts of 2 to 4
        // could add up to anything from 6 to 12, yet the total demands 9.
        var row = Chapter();
        (row.sceneLevel, row.ChestNum, row.Monastery, row.MonasteryTotal) = ("1;0;5", "2;2|2;2|2;2", "2;4|2;4|2;4", "9;9");
        row.ChestNumTotal = "6;6";

        var floors = ChapterDataExtern.CreateGenerateConfig(row, 0)!;

        Assert.InRange(floors[1].SeceneId, 1, 4);
        Assert.Equal((true, 0, 0), (floors[2].isBoss, floors[2].MonsterNum, floors[2].ChestNum));
        Assert.Equal(9, floors.Sum(static floor => floor.MonasteryNum));
    }

    [Fact]
    public void A_short_column_about_monsters_gives_no_floors_and_any_other_only_loses_its_counts()
    {
        using var game = OnMap();
        game.Expect("ChapterConfig [1] CardshopNum", "ChapterConfig [1] ConditionOfBoss");
        var row = Chapter();

        (row.CardshopNum, row.CardshopTotal) = ("1;1", "1;1");
        Assert.Equal([0, 0, 0], ChapterDataExtern.CreateGenerateConfig(row, 0)!.Select(static floor => floor.CardShopNum));

        // Two entries for three floors, as with CardshopNum above, but here the whole result is
        // null.
        row.ConditionOfBoss = "5|5";
        Assert.Null(ChapterDataExtern.CreateGenerateConfig(row, 0));
    }

    // The tables are shared by all tests.
    private static ChapterConfig Chapter() => Tables.GetChapterConfig(1)!.Clone();
}
