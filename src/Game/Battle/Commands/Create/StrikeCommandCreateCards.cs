namespace Dusmere.Game;

using System;

/// <summary>Makes new cards; the view shows them from the lists.</summary>
public abstract class StrikeCommandCreateCards(bool isPlayer, bool isTargetSelf) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public BattleData_Role? Role { get; private set; }

    protected void Create(BattleDataCenter dataCenter, int cardId, int number, Action<BattleData_Role, BattleData_Card> add)
    {
        Role = TargetRole(dataCenter);
        for (int i = 0; i < number && BattleData_Card.CreateCard(cardId, Role) is { } card; i++)
        {
            add(Role, card);
        }
    }
}
