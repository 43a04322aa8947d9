namespace Dusmere.Game;

[BattleFunction("AddPsionic")]
public sealed class FunctionLogicAddPsionic : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandAddPsionic(isPlayer, isTargetSelf, change));
}
