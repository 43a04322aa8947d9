namespace Dusmere.Game;

/// <summary>The target discards random cards of a type. Parameters: card type; how many.</summary>
[BattleFunction("RandomDiscardByType", "CardType;int")]
public sealed class FunctionLogicRandomDiscardByType : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardType, int count) =>
        Queue(new StrikeCommandRandomDiscardByType(isPlayer, isTargetSelf, cardType, count));
}
