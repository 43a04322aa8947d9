namespace Dusmere.Game;

[BattleFunction("SetCriticalRate")]
public sealed class FunctionLogicSetCriticalRate : FunctionVKRBattleBase<float>
{
    protected override void Execute(float rate) => Queue(new StrikeCommandSetCriticalRate(isPlayer, isTargetSelf, rate));
}
