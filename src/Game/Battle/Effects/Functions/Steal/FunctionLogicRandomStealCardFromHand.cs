namespace Dusmere.Game;

/// <summary>Parameter: how many.</summary>
[BattleFunction("RandomStealCardFromHand")]
public sealed class FunctionLogicRandomStealCardFromHand : FunctionVKRBattleBase<int>
{
    protected override void Execute(int number) => Queue(new StrikeCommandRandomStealCardFromHand(isPlayer, isTargetSelf, number));
}
