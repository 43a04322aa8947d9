/*
 * Matches each applied command against the few kinds that count and passes its amount on through
 * one broadcast. Nothing is stored between calls, so a list counted twice is reported twice.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Tells achievements and daily tasks what was dealt, taken, gained and paid in a battle, with or without a screen.</summary>
internal static class BattleTally
{
    /// <summary>For commands that were really applied; a preview counts for nothing.</summary>
    public static void Count(IReadOnlyList<BaseBattleStrikeCommand> commands)
    {
        for (int i = 0; i < commands.Count; i++)
        {
            switch (commands[i])
            {
                // Skips mere refreshes and the two values that mean no change, so CountLife never
                // gets 0.
                case StrikeCommandHealthPointsChange { eCmdView: not ECmdView.REFRESH, DHp: not (0 or ChangeAttribute.HpNoChanged) } life:
                    CountLife(life.IsTargetPlayer, life.DHp);
                    break;
                case StrikeCommandAddGold { isPlayer: true, Paid: > 0 and var price }:
                    Tell(DataChangeType.OnConsumeCoin, price);
                    break;
                // Layers lost, or a gain of 0, fail the guard and tell nothing.
                case StrikeCommandRoleAddBuff { GetBuffChangedID: BuffLogicManager.Shield, isPlayer: true, IsTargetPlayer: true } shield
                    when shield.RealBuffChangeLayer > 0:
                    Tell(DataChangeType.OnGetShield, shield.RealBuffChangeLayer);
                    Tell(DataChangeType.OnDailyTaskGetShield, shield.RealBuffChangeLayer);
                    break;
            }
        }
    }

    /// <summary>
    /// The number sent is the card's type, not a count: each call stands for one card.
    /// </summary>
    public static void CountPlayed(BattleData_Card card) => Tell(DataChangeType.OnDailyTaskUseCardType, card.Type);

    /// <summary>
    /// A change of -7 reports 7 as Herodamaged for the hero, or as OnDailyTaskCauseDamage for the
    /// monster, whose healing goes unreported.
    /// </summary>
    private static void CountLife(bool isHero, int change)
    {
        if (isHero)
        {
            Tell(change > 0 ? DataChangeType.OnHealSelf : DataChangeType.Herodamaged, int.Abs(change));
        }
        else if (change < 0)
        {
            Tell(DataChangeType.OnDailyTaskCauseDamage, -change);
        }
    }

    private static void Tell(DataChangeType what, int amount) => DataChangeBroadcast.Instance.RaiseEvent(what, amount);
}
