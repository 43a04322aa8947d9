namespace Dusmere.Game;

/// <summary>The lengths of passes and potions in days.</summary>
public static partial class PotionDataExtern
{
    public const int Day = 1;
    public const int Week = 7;
    public const int Month = 30;
    public const int Quarter = 90;
    public const int Forever = 999999;
}
