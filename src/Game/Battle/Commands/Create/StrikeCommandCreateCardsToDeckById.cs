namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>New cards anywhere into the deck, but not on top.</summary>
public sealed class StrikeCommandCreateCardsToDeckById(bool isPlayer, bool isTargetSelf, int cardId, int cardNum)
    : StrikeCommandCreateCards(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> MoveList { get; } = [];

    /// <summary>The place in the deck that each card took.</summary>
    public List<int> MoveListOrder { get; } = [];

    protected override void MoveCards(BattleDataCenter dataCenter) => Create(cardId, cardNum, card =>
    {
        MoveList.Add(card);
        MoveListOrder.Add(Role.AddDeckCard(card, isRandomPos: true));
        dataCenter.Events.Raise(new BattleEventAddCardTranslateCmd());
    });
}
