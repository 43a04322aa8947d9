namespace Dusmere.Game;

/// <summary>Parameter: card id.</summary>
[BattleFunction("MoveCardFromDeckToHand")]
public sealed class FunctionLogicMoveCardFromDeckToHand : FunctionVKRBattleBase<int>
{
    protected override void Execute(int cardId) => Queue(new StrikeCommandMoveCardFromDeckToHand(isPlayer, isTargetSelf, cardId));
}
