namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Discards without a choice.</summary>
public abstract class StrikeCommandDiscardBase(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> Sendto { get; } = [];

    public BattleData_Role? role { get; private set; }

    protected void Discard(BattleDataCenter dataCenter, List<BattleData_Card> cards)
    {
        role = TargetRole(dataCenter);
        foreach (var card in cards)
        {
            if (role.HandToGrave(card))
            {
                Sendto.Add(card);
            }
        }
    }
}
