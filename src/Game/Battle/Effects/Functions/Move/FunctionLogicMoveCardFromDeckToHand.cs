namespace Dusmere.Game;

/// <summary>The deck card of this id comes to the hand that lies nearest the bottom.</summary>
[BattleFunction("MoveCardFromDeckToHand", "NewCard")]
public sealed class FunctionLogicMoveCardFromDeckToHand : FunctionVKRBattleBase<int>
{
    protected override void Execute(int cardId) => Queue(new StrikeCommandMoveCardFromDeckToHand(isPlayer, isTargetSelf, cardId));
}
