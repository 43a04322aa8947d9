namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Random hand cards are replaced by new ones.</summary>
public sealed class StrikeCommandRandomReplaceCard(bool isPlayer, bool isTargetSelf, int num, int cardId) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> cardsToRemove { get; } = [];

    public List<BattleData_Card> cardsToCreate { get; } = [];

    public override void DealData(BattleDataCenter dataCenter)
    {
        var target = TargetRole(dataCenter);
        for (int i = 0; i < num && target.RandomHandCard() is { } old; i++)
        {
            if (target.DeleteCard(old))
            {
                cardsToRemove.Add(old);
            }

            if (BattleData_Card.CreateCard(cardId, target) is { } card && target.AddHandCard(card) is not null)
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
