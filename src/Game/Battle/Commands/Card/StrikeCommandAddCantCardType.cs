namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Forbids card types for the acting side itself, whomever the intention aims at.</summary>
public sealed class StrikeCommandAddCantCardType(bool isPlayer, bool isTargetSelf, IReadOnlyList<int> cardTypes)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        foreach (int type in cardTypes)
        {
            ActionRole(dataCenter).AddForbidCardTypes(type);
        }
    }
}
