namespace Dusmere.Game;

using System;
using Dusmere.QellData;

public static partial class PotionDataExtern
{
    /// <summary>Whole days left, or the hours of the last day times 100; negative once it has run out.</summary>
    public static int RemainTime(Potin potion, int configTime)
    {
        if (configTime == Forever)
        {
            return Forever;
        }

        if (configTime is not (Day or Week or Month or Quarter))
        {
            return 0;
        }

        var left = DateTimeOffset.FromFileTime(potion.time) + TimeSpan.FromDays(configTime) - DeviceClock.Now;
        if (configTime == Day ? left > TimeSpan.FromDays(Day) : left.Days > configTime)
        {
            // It starts in the future: the clock was set back.
            return 0;
        }

        return configTime != Day && left.Days >= 1 ? left.Days : left.Hours * 100;
    }
}
