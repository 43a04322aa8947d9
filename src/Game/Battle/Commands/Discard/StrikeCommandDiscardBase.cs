namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Discards without a choice.</summary>
public abstract class StrikeCommandDiscardBase(bool isPlayer, bool isTargetSelf) : StrikeCommandCardMove(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> Sendto { get; } = [];

    protected void Discard(List<BattleData_Card> cards)
    {
        foreach (var card in cards)
        {
            if (Role.HandToGrave(card))
            {
                Sendto.Add(card);
            }
        }
    }
}
