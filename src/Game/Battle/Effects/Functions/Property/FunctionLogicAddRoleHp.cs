namespace Dusmere.Game;

/// <summary>Heals the target, or takes HP without a hit.</summary>
[BattleFunction("AddHp", "int")]
public sealed class FunctionLogicAddRoleHp : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandHealthPointsChange(isPlayer, isTargetSelf, change));
}
