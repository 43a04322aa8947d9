namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Hand cards of a type can be chosen to be discarded.</summary>
public sealed class StrikeCommandDiscardCardByType(bool isPlayer, bool isTargetSelf, int needSelectNum, int type)
    : StrikeCommandDiscardHandCards(isPlayer, isTargetSelf, needSelectNum)
{
    public int type { get; } = type;

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.cardHands.FindAll(card => card.Type == type);
}
