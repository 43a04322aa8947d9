/*
 * Adds up getDamageValue over the given hits; an empty list gives 0.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

internal static class DamageSum
{
    public static int Of(List<StrikeCommandDamage> hits)
    {
        int sum = 0;
        hits.ForEach(hit => sum += hit.getDamageValue());
        return sum;
    }
}
