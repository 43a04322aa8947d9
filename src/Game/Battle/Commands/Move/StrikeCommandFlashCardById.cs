/*
 * Collects the player's cards whose id is listed in Sendto and changes no battle values; for
 * another target the list stays empty.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;

/// <summary>Lets the player's hand cards of some ids flash; nothing else.</summary>
public sealed class StrikeCommandFlashCardById(bool isPlayer, bool isTargetSelf, IReadOnlyList<int> ids)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> Sendto { get; private set; } = [];

    /// <summary>
    /// DealData has no effect that a preview could measure.
    /// </summary>
    protected override bool IsSkippedInPreview => true;

    public override void DealData(BattleDataCenter dataCenter)
    {
        if (IsTargetPlayer)
        {
            Sendto = dataCenter.BattleDataPlayer.GetAllCard().FindAll(card => ids.Contains(card.config.id));
        }
    }
}
