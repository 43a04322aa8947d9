namespace Dusmere.Game;

[BattleFunction("SetFlee")]
public sealed class FunctionLogicSetFlee : FunctionVKRBattleBase<float>
{
    protected override void Execute(float rate) => Queue(new StrikeCommandSetFlee(isPlayer, isTargetSelf, rate));
}
