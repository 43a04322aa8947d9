namespace Dusmere.Game;

/// <summary>Steals from the enemy's hand. Parameter: how many can be chosen.</summary>
[BattleFunction("StealCardFromHand", "int")]
public sealed class FunctionLogicStealCardFromHand : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandStealCardFromHand(isPlayer, isTargetSelf, number));
}
