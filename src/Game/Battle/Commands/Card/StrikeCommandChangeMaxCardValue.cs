/*
 * Scans the target's hand once for the card with the largest SavedValue[1] and adds Value to it,
 * floored at 0; an empty hand changes nothing.
 */
namespace Dusmere.Game;

/// <summary>Changes the first number of the hand card where it is largest.</summary>
public sealed class StrikeCommandChangeMaxCardValue(bool isPlayer, bool isTargetSelf, int value)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int Value { get; } = value;

    public override void DealData(BattleDataCenter dataCenter)
    {
        BattleData_Card? best = null;
        foreach (var card in TargetRole(dataCenter).cardHands)
        {
            // The strict comparison keeps the earlier card on a tie.
            best = best is null || card.SavedValue[1] > float.Max(0, best.SavedValue[1]) ? card : best;
        }

        if (best is not null)
        {
            best.SavedValue[1] = float.Max(0, best.SavedValue[1] + Value);
        }
    }
}
