/*
 * Asks the player itself whether a clip runs, and keeps no flag.
 */
namespace Dusmere.Game;

public sealed partial class MovieManager
{
    public bool IsPlay() => Player.IsPlaying;
}
