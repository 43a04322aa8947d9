namespace Dusmere.Game;

using System;

public static class GameMath
{
    /// <summary>
    /// Takes a change from what may still change in all. Both numbers count without their sign; the largest int means no
    /// limit. Tells whether the change was cut; <paramref name="isTrigger"/> whether it used the limit up just now.
    /// </summary>
    public static bool TryLimit(ref int limitAbs, ref int dValueAbs, out bool isTrigger)
    {
        limitAbs = Math.Abs(limitAbs);
        dValueAbs = Math.Abs(dValueAbs);
        isTrigger = false;
        if (limitAbs == int.MaxValue)
        {
            return false;
        }

        if (limitAbs == 0)
        {
            dValueAbs = 0;
            return true;
        }

        if (dValueAbs >= limitAbs)
        {
            dValueAbs = limitAbs;
            limitAbs = 0;
            isTrigger = true;
            return true;
        }

        limitAbs -= dValueAbs;
        return false;
    }
}
