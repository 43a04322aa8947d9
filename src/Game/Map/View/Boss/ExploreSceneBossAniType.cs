/*
 * States of the boss on the map; None stands before the first, so that one is applied.
 */
namespace Dusmere.Game;

public enum ExploreSceneBossAniType
{
    BossSleep,
    BossAwake,
    BossIdle,
    None,
}
