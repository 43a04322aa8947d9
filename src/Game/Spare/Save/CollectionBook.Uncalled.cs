/*
 * Clears the new mark on each entry; the caller saves.
 */
namespace Dusmere.Game;

internal sealed partial class CollectionBook
{
    public void SetAllWatched()
    {
        foreach (var entry in entries)
        {
            entry.isNew = 0;
        }
    }
}
