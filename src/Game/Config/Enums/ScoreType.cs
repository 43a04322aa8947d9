/*
 * Numbers the score items from 1 to match the keys of the Score rows, since GetScoreConfig casts
 * the value to the key.
 */
namespace Dusmere.ProtoConfig;

/// <summary>Items of the run score; the names are text keys too.</summary>
public enum ScoreType
{
    KillCreep = 1,
    KillBoss = 2,
    KillLord = 3,
    KillFinalLord = 4,
    GetCardCount = 5,
    MicroDeck = 6,
    GiantDeck = 7,
    NoUpgradDeck = 8,
    GetRuneCount = 9,
    EpicDeckCount = 10,
    FirstGame = 11,
    /// <summary>
    /// Difficulty d has the number 12 + d, so difficulty 4 is 16; this holds up to 22 for
    /// difficulty 10.
    /// </summary>
    FirstPassDifficulty0 = 12,
    FirstPassDifficulty1 = 13,
    FirstPassDifficulty2 = 14,
    FirstPassDifficulty3 = 15,
    FirstPassDifficulty4 = 16,
    FirstPassDifficulty5 = 17,
    FirstPassDifficulty6 = 18,
    FirstPassDifficulty7 = 19,
    FirstPassDifficulty8 = 20,
    FirstPassDifficulty9 = 21,
    FirstPassDifficulty10 = 22,
    DayFirstPass = 23,
    NormalDeck = 24,
    UpgradCardCount = 25,
    EpicRuneCount = 26,
    LegendRuneCount = 27,
    GetGoldCount = 28,
}
