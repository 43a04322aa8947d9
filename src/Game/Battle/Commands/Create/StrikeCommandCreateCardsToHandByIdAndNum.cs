namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>So many of each listed id, in the order of the list.</summary>
public sealed class StrikeCommandCreateCardsToHandByIdAndNum(bool isPlayer, bool isTargetSelf, IReadOnlyList<int> cardIds, int cardNum)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        foreach (int cardId in cardIds)
        {
            ExcuteAddOtherCmd(new StrikeCommandCreateCardsToHandById(isPlayer, isTargetSelf, cardId, cardNum));
        }
    }
}
