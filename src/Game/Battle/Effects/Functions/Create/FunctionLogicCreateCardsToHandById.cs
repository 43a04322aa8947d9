namespace Dusmere.Game;

/// <summary>Parameters: card id; how many.</summary>
[BattleFunction("CreateCardsToHandById")]
public sealed class FunctionLogicCreateCardsToHandById : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardId, int number) => Queue(new StrikeCommandCreateCardsToHandById(isPlayer, isTargetSelf, cardId, number));
}
