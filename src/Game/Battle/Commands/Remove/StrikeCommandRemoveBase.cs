namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>Takes hand cards out of the battle.</summary>
public abstract class StrikeCommandRemoveBase(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> Sendto { get; } = [];

    public BattleData_Role? role { get; private set; }

    protected void Remove(BattleDataCenter dataCenter, List<BattleData_Card> cards)
    {
        role = TargetRole(dataCenter);
        foreach (var card in cards)
        {
            Sendto.Add(card);
            role.DeleteCard(card);
            AnnounceMove(dataCenter);
        }
    }

    protected void RemoveAny(BattleDataCenter dataCenter, int number, Predicate<BattleData_Card> isMeant) =>
        Remove(dataCenter, dataCenter.Random.PopSome(TargetRole(dataCenter).cardHands.FindAll(isMeant), number));
}
