namespace Dusmere.Game;

/// <summary>Parameter: how many can be chosen.</summary>
[BattleFunction("StealCardFromHand")]
public sealed class FunctionLogicStealCardFromHand : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandStealCardFromHand(isPlayer, isTargetSelf, number));
}
