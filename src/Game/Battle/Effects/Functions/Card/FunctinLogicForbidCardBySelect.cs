namespace Dusmere.Game;

/// <summary>Parameters: how many; turns.</summary>
[BattleFunction("ForbidCardBySelect")]
public sealed class FunctinLogicForbidCardBySelect : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int number, int turns) => Queue(new StrikeCommandForbidCardBySelect(isPlayer, isTargetSelf, number, turns));
}
