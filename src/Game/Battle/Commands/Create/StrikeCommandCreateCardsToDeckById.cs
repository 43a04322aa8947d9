namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Anywhere into the deck, but not on top.</summary>
public sealed class StrikeCommandCreateCardsToDeckById(bool isPlayer, bool isTargetSelf, int cardId, int cardNum) : StrikeCommandCreateCards(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> MoveList { get; } = [];

    /// <summary>The place in the deck that each card took.</summary>
    public List<int> MoveListOrder { get; } = [];

    public override void DealData(BattleDataCenter dataCenter) => Create(dataCenter, cardId, cardNum, (role, card) =>
    {
        MoveList.Add(card);
        MoveListOrder.Add(role.AddDeckCard(card, isRandomPos: true));
        if (!dataCenter.IsSimulating)
        {
            dataCenter.Events.Raise(new BattleEventAddCardTranslateCmd());
        }
    });
}
