/*
 * Collects floating strings in two lists, one for each side, until a taker receives the whole
 * series in the order of adding. Taking empties the list, so a second call without additions
 * between yields an empty array.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

// Numbers can be collected here, to be thrown later in one series.
public sealed partial class FXPool
{
    private readonly List<FloatingStringInfo> selfFloatingStrings = [];
    private readonly List<FloatingStringInfo> otherFloatingStrings = [];

    public void AddStringToSelf(string toAdd, Color cc) => selfFloatingStrings.Add(new(toAdd, cc));

    public void AddStringToOther(string toAdd, Color cc) => otherFloatingStrings.Add(new(toAdd, cc));

    public FloatingStringInfo[] GetSelfAndClear() => TakeAll(selfFloatingStrings);

    public FloatingStringInfo[] GetOtherAndClear() => TakeAll(otherFloatingStrings);

    private static FloatingStringInfo[] TakeAll(List<FloatingStringInfo> list)
    {
        // Copied first, as clearing would otherwise empty the result too.
        FloatingStringInfo[] all = [.. list];
        list.Clear();
        return all;
    }

    public readonly record struct FloatingStringInfo(string content, Color displayColor);
}
