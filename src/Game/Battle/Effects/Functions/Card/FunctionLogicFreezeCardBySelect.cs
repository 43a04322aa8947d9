namespace Dusmere.Game;

/// <summary>Parameters: how many; turns.</summary>
[BattleFunction("FreezeCardBySelect")]
public sealed class FunctionLogicFreezeCardBySelect : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int number, int turns) => Queue(new StrikeCommandFreezeCardBySelect(isPlayer, isTargetSelf, number, turns));
}
