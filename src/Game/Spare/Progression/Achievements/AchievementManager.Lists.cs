namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.QellData;

// The lists as the older windows ask for them.
public sealed partial class AchievementManager
{
    /// <summary>The share of achievements that is completed; failed ones don't count.</summary>
    public float CompletedShare => GetComplete().Count / (float)Math.Max(1, GetComplete().Count + GetUnComplete().Count);

    /// <summary>Puts the unpaid ones first, in the stored list too.</summary>
    public List<AchiveData> SortComplete()
    {
        var complete = GetComplete();
        Refill(complete, [.. complete.OrderBy(static entry => entry.isGetStarDust)], []);
        return complete;
    }
}
