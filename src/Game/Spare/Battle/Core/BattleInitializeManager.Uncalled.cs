/*
 * Forwards to the data center; without a step manager, IsDeathCantPlay is false.
 */
namespace Dusmere.Game;

public sealed partial class BattleInitializeManager
{
    public BattleEventCenter eventCenter => dataCenter.Timings;

    public bool IsDeathCantPlay() => dataCenter.battleStepManager is { IsDeathCantPlayCardOpera: true };
}
