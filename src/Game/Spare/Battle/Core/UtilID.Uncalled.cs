/*
 * Draws new IDs from the current game context's own UtilID.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

public sealed partial class UtilID
{
    public static ulong getANewID() => GameContext.Current.Get<UtilID>().NewID();
}
