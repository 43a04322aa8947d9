namespace Dusmere.Game;

[BattleFunction("AddMaxHp")]
public sealed class FunctionLogicAddMaxHp : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandChangeMaxHealth(isPlayer, isTargetSelf, change));
}
