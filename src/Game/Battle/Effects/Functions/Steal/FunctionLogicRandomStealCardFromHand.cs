namespace Dusmere.Game;

/// <summary>Steals random cards of the target's hand. Parameter: how many.</summary>
[BattleFunction("RandomStealCardFromHand", "int")]
public sealed class FunctionLogicRandomStealCardFromHand : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandRandomStealCardFromHand(isPlayer, isTargetSelf, number));
}
