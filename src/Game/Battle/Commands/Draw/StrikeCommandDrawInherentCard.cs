namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Draws inherent cards, and others only when there are none left.</summary>
public sealed class StrikeCommandDrawInherentCard(bool isPlayer, bool isTargetSelf, int drawCardNum) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> Sendto { get; } = [];

    public BattleData_Role? role { get; private set; }

    public override void DealData(BattleDataCenter dataCenter)
    {
        role = TargetRole(dataCenter);
        var inherent = role.cardDecks.FindAll(card => card.config.isInherentCard == 1);
        var others = role.cardDecks.FindAll(card => card.config.isInherentCard != 1);
        for (int i = 0; i < drawCardNum && dataCenter.Random.Pop(inherent.Count > 0 ? inherent : others) is { } card; i++)
        {
            if (role.DeckToHand(card) is not null)
            {
                Sendto.Add(card);
            }
        }
    }
}
