namespace Dusmere.Game;

[BattleFunction("AddHp")]
public sealed class FunctionLogicAddRoleHp : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandHealthPointsChange(isPlayer, isTargetSelf, change));
}
