namespace Dusmere.Game;

[BattleFunction("AddMana")]
public sealed class FunctionLogicAddRoleMp : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandManaPointsChange(isPlayer, isTargetSelf, change, isSetValue: false));
}
