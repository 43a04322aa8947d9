namespace Dusmere.Game;

using System.Collections.Generic;

// Buffs by a number of cards.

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

/// <summary>Layers by the cards of one type. Zones: 0 hand, 1 deck, 2 grave, any other all three.</summary>
public sealed class StrikeCommandAddBuffByCardType(
    bool isPlayer, bool isTargetSelf, int buffID, int cardType, float pect, int pos, bool isPlayersCards)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        int count = dataCenter.GetTargetRole(isPlayersCards).FindCardNumByType(cardType, pos);
        if (count > 0)
        {
            Give(dataCenter, buffID, (int)(pect * count));
        }
    }
}

/// <summary>Layers by the frozen cards of a hand: the acting side's for 0, else the other's.</summary>
public sealed class StrikeCommandAddBuffByHandFreeze(bool isPlayer, bool isTargetSelf, int aim, int buffId, float pect)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        var owner = dataCenter.GetTargetRole(IsTargetPlayerByInt(aim));
        Give(dataCenter, buffId, (int)(pect * BattleData_Role.GetFreezeCardsNum(owner.cardHands)));
    }
}

/// <summary>Layers by a number that a card keeps. The buff goes to the given role, or to its opposite when the command targets the other side.</summary>
public sealed class StrikeCommandAddBuffByCardValue(
    bool isPlayer, bool isTargetSelf, BattleData_Card card, int valueIndex, int buffId, float layer, BattleData_Role roleToAddBuff)
    : BaseStrikeCommandAddBuff(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter) => ExcuteAddOtherCmd(new StrikeCommandRoleAddBuff(
        isPlayer, isTargetSelf, buffId, (int)(layer * card.SavedValue[valueIndex]), roleToAddBuff, IntentionBelongTo));
}
