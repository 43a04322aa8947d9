/*
 * Leaves all state as it is, because the method's body is empty.
 */
namespace Dusmere.Game;

public sealed partial class ArchivingManager
{
    public void reset2LastArchive()
    {
    }
}
