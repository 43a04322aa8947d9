/*
 * Gives back a card's changed cost. Reads take state directly, while writes go through Changing().
 */
namespace Dusmere.Game;

public sealed partial class BattleData_Card
{
    /// <summary>An extra action cost that card copies carry over.</summary>
    public int actionCostWithRoundBack
    {
        get => state.ActionCostWithRoundBack;
        set => Changing().ActionCostWithRoundBack = value;
    }

    public void FinishActCostBack()
    {
        // Without a round count of at least 1, ActionCost is left alone.
        if (state.ActionCostRound >= 1)
        {
            ref var own = ref Changing();
            own.ActionCostRound = 0;
            own.ActionCost = own.ActionCostBack;
        }
    }
}
