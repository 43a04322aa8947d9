namespace Dusmere.Game;

using System.Threading;

/// <summary>Hands out the ids of roles, cards, buffs, intentions and skills; none comes twice in one game.</summary>
public sealed partial class UtilID
{
    private long onlyID;

    /// <summary>The id that comes next. A preview puts it back when it ends, since nothing it made remains.</summary>
    internal long Next
    {
        get => onlyID;
        set => onlyID = value;
    }

    public ulong NewID() => (ulong)(Interlocked.Increment(ref onlyID) - 1);
}
