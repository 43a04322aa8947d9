namespace Dusmere.Game;

/// <summary>Steals from the deck; must aim at the enemy. Parameter: how many can be chosen.</summary>
[BattleFunction("StealCardFromDeck", "int")]
public sealed class FunctionLogicStealCardFromDeck : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandStealCardFromDeck(isPlayer, isTargetSelf, number));
}
