namespace Dusmere.Game;

/// <summary>Steals from the target's grave. Parameter: how many can be chosen.</summary>
[BattleFunction("StealCardFromGrave", "int")]
public sealed class FunctionLogicStealCardFromGrave : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandStealCardFromGrave(isPlayer, isTargetSelf, number));
}
