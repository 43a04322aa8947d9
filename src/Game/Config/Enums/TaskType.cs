/*
 * Numbers the countable deeds from 0, so a value that was never set reads as WatchAd.
 */
namespace Dusmere.ProtoConfig;

/// <summary>What a daily task counts.</summary>
public enum TaskType
{
    WatchAd = 0,
    KillBossOrderNum = 1,
    KillBossOrderId = 2,
    PassDiff = 3,
    TotalUseCardRed = 4,
    TotalUseCardBlue = 5,
    TotalUseCardPurple = 6,
    TotalUseCardGreen = 7,
    TotalUseCardBlack = 8,
    TotalUseCardGolden = 9,
    TotalCauseDamage = 10,
    TotalGetShield = 11,
}
