namespace Dusmere.Game;

[BattleFunction("AddFlee")]
public sealed class FunctionLogicAddFlee : FunctionVKRBattleBase<float>
{
    protected override void Execute(float added) => Queue(new StrikeCommandAddFlee(isPlayer, isTargetSelf, added));
}
