namespace Dusmere.Game;

/// <summary>Parameter: how many can be chosen.</summary>
[BattleFunction("StealCardFromDeck")]
public sealed class FunctionLogicStealCardFromDeck : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandStealCardFromDeck(isPlayer, isTargetSelf, number));
}
