namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Draws any card; its element decides which buff comes with it. The three lists belong together place by place.</summary>
public sealed class StrikeCommandDrawElementCardAndAddBuff(
    bool isPlayer, bool isTargetSelf, IReadOnlyList<int> elementList, IReadOnlyList<int> buffIdList, IReadOnlyList<int> factorList)
    : StrikeCommandDeckToHand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter)
    {
        var target = TargetRole(dataCenter);
        if (elementList.Count != buffIdList.Count || elementList.Count != factorList.Count)
        {
            return;
        }

        if (dataCenter.Random.Pick(target.cardDecks, isUseSeed: true) is not { } card)
        {
            ReportNoCard(isSpecialCard: false);
            return;
        }

        Take(dataCenter, card);
        for (int i = 0; i < elementList.Count; i++)
        {
            if (elementList[i] == card.Element)
            {
                ExcuteAddOtherCmd(new StrikeCommandRoleAddBuff(isPlayer, isTargetSelf, buffIdList[i], factorList[i], ActionRole(dataCenter), IntentionBelongTo));
                return;
            }
        }
    }
}
