/*
 * Decides which run is current and which slot JobDataIO saves it in.
 */
namespace Dusmere.Game;

public enum GameMode
{
    NormalMode = 0,
    ChallengeMode = 1,
    FlipMode = 2,
}
