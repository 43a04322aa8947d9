namespace Dusmere.Game;

/// <summary>Chosen hand cards are discarded. Parameter: how many can be chosen.</summary>
[BattleFunction("DiscardCard", "int")]
public sealed class FunctionLogicDiscardCard : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandDiscardCard(isPlayer, isTargetSelf, number));
}
