namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Puts new cards in the place of hand cards.</summary>
public abstract class StrikeCommandReplaceCards(bool isPlayer, bool isTargetSelf, int num, int cardId)
    : StrikeCommandCardMove(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> cardsToRemove { get; } = [];

    public List<BattleData_Card> cardsToCreate { get; } = [];

    /// <summary>The next card to replace; none when there is no more.</summary>
    protected abstract BattleData_Card? NextCard();

    protected sealed override void MoveCards(BattleDataCenter dataCenter)
    {
        for (int i = 0; i < num && NextCard() is { } old; i++)
        {
            Role.DeleteCard(old);
            cardsToRemove.Add(old);
            if (BattleData_Card.CreateCard(cardId, Role) is { } card && Role.AddHandCard(card) is not null)
            {
                cardsToCreate.Add(card);
            }
        }

        if (num > 0)
        {
            AnnounceMove(dataCenter);
        }
    }
}
