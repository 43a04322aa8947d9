namespace Dusmere.Game;

/// <summary>Random hand cards of an id leave the battle.</summary>
public sealed class StrikeCommandRemoveOrderNumById(bool isPlayer, bool isTargetSelf, int cardId, int cardNum)
    : StrikeCommandRemoveBase(isPlayer, isTargetSelf)
{
    protected override void MoveCards(BattleDataCenter dataCenter) => RemoveAny(dataCenter, cardNum, card => card.config.id == cardId);
}
