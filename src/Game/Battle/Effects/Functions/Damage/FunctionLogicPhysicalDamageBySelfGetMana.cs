/*
 * Sums the mana changes queued for the player and turns them into one hit, so it counts only
 * commands that are in the queue when it runs.
 */
namespace Dusmere.Game;

/// <summary>A hit by the mana that the player gains in this round. Parameter: ratio.</summary>
[BattleFunction("PhysicalDamageBySelfGetMana", "number")]
public sealed class FunctionLogicPhysicalDamageBySelfGetMana : FunctionVKRBattleBase<float>
{
    protected override void ExecuteTargetOtherCommonds(float ratio)
    {
        // Both kinds of change count alike, and a negative one lowers the sum.
        int gained = 0;
        strikesFlowManager.GetCommondsByType<StrikeCommandManaPointsChange>(isTargetPlayer: true)
            .ForEach(change => gained += change.apModifyValue);
        strikesFlowManager.GetCommondsByType<StrikeCommandManaPointTemporaryChange>(isTargetPlayer: true)
            .ForEach(change => gained += change.apModifyValue);
        // The cast cuts toward zero: at ratio 0.5, 3 mana give 1 damage, while 1 mana gives 0 and
        // queues no hit.
        int damage = (int)(gained * ratio);
        if (damage >= 1)
        {
            Queue(new StrikeCommandDamage(isPlayer, isTargetSelf, DamageType.PhysicalDamage, damage, CritData.DefaultData(role)));
        }
    }
}
