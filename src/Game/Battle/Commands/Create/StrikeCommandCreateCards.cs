namespace Dusmere.Game;

using System;

/// <summary>Makes new cards; the view shows them from the lists.</summary>
public abstract class StrikeCommandCreateCards(bool isPlayer, bool isTargetSelf) : StrikeCommandCardMove(isPlayer, isTargetSelf)
{
    protected void Create(int cardId, int number, Action<BattleData_Card> add)
    {
        for (int i = 0; i < number && BattleData_Card.CreateCard(cardId, Role) is { } card; i++)
        {
            add(card);
        }
    }
}
