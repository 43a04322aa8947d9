/*
 * Picks one seeded random card from the deck, lets Take move it, then adds the buff paired with
 * its element.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Draws any card; its element decides which buff comes with it. The three lists belong together place by place.</summary>
public sealed class StrikeCommandDrawElementCardAndAddBuff(
    bool isPlayer, bool isTargetSelf, IReadOnlyList<int> elementList, IReadOnlyList<int> buffIdList, IReadOnlyList<int> factorList)
    : StrikeCommandDeckToHand(isPlayer, isTargetSelf)
{
    protected override void MoveCards(BattleDataCenter dataCenter)
    {
        AnnounceMove(dataCenter);
        if (dataCenter.Random.Pick(Role.cardDecks, isUseSeed: true) is not { } card)
        {
            ReportNoCard(isSpecialCard: false);
            return;
        }

        Take(card);
        // The first matching entry wins, and an unlisted element brings no buff. The buff comes
        // even if Take sent the card to the grave. The other two lists must be at least as long as
        // elementList.
        for (int i = 0; i < elementList.Count; i++)
        {
            if (elementList[i] == card.Element)
            {
                ExcuteAddOtherCmd(new StrikeCommandRoleAddBuff(
                    isPlayer, isTargetSelf, buffIdList[i], factorList[i], ActionRole(dataCenter), IntentionBelongTo));
                return;
            }
        }
    }
}
