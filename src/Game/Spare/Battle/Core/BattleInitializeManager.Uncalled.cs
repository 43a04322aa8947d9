namespace Dusmere.Game;

public sealed partial class BattleInitializeManager
{
    public BattleEventCenter eventCenter => dataCenter.Timings;

    public BattleState battleState => dataCenter.IsSetUp ? dataCenter.BattleInfo.state : BattleState.BattleEnd;

    public bool IsDeathCantPlay() => dataCenter.battleStepManager is { IsDeathCantPlayCardOpera: true };
}
