namespace Dusmere.Data;

using System.Collections.Generic;
using Dusmere.Game;

public static partial class ChapterDataExtern
{
    /// <summary>A number for each floor of a column, within a total, drawn without the run's seed.</summary>
    public static List<int> RandomRange(string itemRanges, string totalRange) => itemRanges.RandMgrRange(totalRange, isUseSeed: false);
}
