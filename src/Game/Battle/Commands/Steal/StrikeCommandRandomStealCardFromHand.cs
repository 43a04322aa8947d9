/*
 * Draws random cards from the target's hand, gives them to its opposite and collects those that
 * really moved in CardData.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Random cards of the target's hand come to its opposite.</summary>
public sealed class StrikeCommandRandomStealCardFromHand(bool isPlayer, bool isTargetSelf, int num)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int Num { get; } = num;

    public List<BattleData_Card> CardData { get; } = [];

    protected override bool IsSkippedInPreview => true;

    public override void DealData(BattleDataCenter dataCenter)
    {
        var victim = TargetRole(dataCenter);
        // A null draw ends the loop early, and a refused move uses up one of the Num tries.
        for (int i = 0; i < Num && victim.RandomHandCard() is { } card; i++)
        {
            if (victim.oppositeRole.OppoHandToHand(card))
            {
                card.HandOver(victim.oppositeRole);
                CardData.Add(card);
            }
        }

        // Runs once after the loop, also when CardData is still empty.
        AnnounceMove(dataCenter);
    }
}
