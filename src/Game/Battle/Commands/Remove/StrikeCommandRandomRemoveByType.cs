namespace Dusmere.Game;

/// <summary>Random hand cards of a type leave the battle.</summary>
public sealed class StrikeCommandRandomRemoveByType(bool isPlayer, bool isTargetSelf, int cardType, int cardNum)
    : StrikeCommandRemoveBase(isPlayer, isTargetSelf)
{
    protected override void MoveCards(BattleDataCenter dataCenter) => RemoveAny(dataCenter, cardNum, card => card.Type == cardType);
}
