namespace Dusmere.Game;

[BattleFunction("ChangeStunCount")]
public sealed class FunctionLogicChangeStunCount : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandChangeStunCount(change, isPlayer, isTargetSelf));
}
