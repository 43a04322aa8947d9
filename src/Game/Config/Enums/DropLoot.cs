/*
 * Gives each source of a rune a fixed number. The numbers do not follow the levels: LevelThree is
 * 13 while LevelTwo is 2, so compare for equality, not by size.
 */
namespace Dusmere.ProtoConfig;

/// <summary>Where a rune can be found.</summary>
public enum DropLoot
{
    OriginalLv = 0,
    LevelOne = 1,
    LevelTwo = 2,
    UptoTen = 3,
    ChestOne = 4,
    ChestTwo = 5,
    ChestThree = 6,
    EventOneSmall = 7,
    EventTwoSmall = 8,
    EventTwoBig = 9,
    EventOneBig = 10,
    EventThreeSmall = 11,
    EventThreeBig = 12,
    LevelThree = 13,
    ShopOne = 14,
    ShopTwo = 15,
    ShopThree = 16,
    shopFour = 17,
    ChestFour = 18,
    EventFourSmall = 19,
    EventFourBig = 20,
    ExclusiveBuild = 21,
    ChallengeBuildDungeon = 22,
    InitialRune = 23,
    UpLvSmallRune = 24,
    UpLvBigRune = 25,
}
