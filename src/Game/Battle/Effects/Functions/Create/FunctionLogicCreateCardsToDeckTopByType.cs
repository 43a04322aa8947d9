namespace Dusmere.Game;

/// <summary>Random new cards on top of the deck. Parameters: card type; how many.</summary>
[BattleFunction("CreateCardsToDeckTopByType", "CardType;int")]
public sealed class FunctionLogicCreateCardsToDeckTopByType : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardType, int number) =>
        Queue(new StrikeCommandCreateCardsToDeckTopByType(isPlayer, isTargetSelf, cardType, number));
}
