/*
 * Queues a mana payment for whatever the payments already queued leave over.
 */
namespace Dusmere.Game;

/// <summary>The card takes all mana that is left.</summary>
[BattleFunction("CostAllMana", "")]
public sealed class FunctionLogicCostAllMana : FunctionVKRBattleBase<ParameterText>
{
    protected override void ExecuteTargetOtherCommonds(ParameterText value)
    {
        // Payments count as negative, so adding subtracts: 5 mana with -2 queued leaves 3, paid as
        // -3.
        int left = role.MpAll + strikesFlowManager.GetMpCostCommandsValue(isTargetSelf);
        if (left >= 0)
        {
            Queue(new StrikeCommandManaCost(isPlayer, isTargetSelf, -left));
        }
    }
}
