/*
 * Calls DelForbidCardTypes on the acting role, not on the target, once per listed type; an empty
 * list changes nothing.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Allows card types again.</summary>
public sealed class StrikeCommandDelCantCardType(bool isPlayer, bool isTargetSelf, IReadOnlyList<int> cardTypes)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        foreach (int type in cardTypes)
        {
            ActionRole(dataCenter).DelForbidCardTypes(type);
        }
    }
}
