namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Layers for each card whose id is listed. Zones: 0 hand, 1 deck, 2 grave; any other holds none.</summary>
public sealed class StrikeCommandAddBuffByCardPool(
    bool isPlayer, bool isTargetSelf, bool isPlayersCards, int pos, int buffId, int layer, IReadOnlyList<int> cardPoolList)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        var owner = dataCenter.GetTargetRole(isPlayersCards);
        int count = pos switch
        {
            0 => owner.FindHandCardNumByIdList(cardPoolList),
            1 => owner.FindDeckCardNumByIdList(cardPoolList),
            2 => owner.FindGraveCardNumByIdList(cardPoolList),
            _ => 0,
        };
        Give(dataCenter, buffId, count * layer);
    }
}
