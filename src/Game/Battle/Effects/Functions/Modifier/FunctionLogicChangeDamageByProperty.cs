/*
 * Lets a property of the acting role soak up queued damage, then queues a command that stores what
 * is left of the property.
 */
namespace Dusmere.Game;

/// <summary>A value of the acting role absorbs damage. Parameters: damage for each point; property word.</summary>
[BattleFunction("ChangeDamageByProperty", "number;property")]
public sealed class FunctionLogicChangeDamageByProperty : FunctionVKRBattleBase<float, string>
{
    protected override void ExecuteTargetOtherCommonds(float ratio, string word)
    {
        // The ratio divides the damage below, so zero has to leave before the loop.
        if (ratio == 0)
        {
            return;
        }

        int property = role.getPropertyValueByConfig(word);
        // With ratio 2 and property 10 this is 20: a hit of 26 drops to 6 and the property to 0.
        int absorbed = (int)(ratio * property);
        foreach (var hit in strikesFlowManager.GetAllDamageCommonds())
        {
            int damage = hit.getDamageValue();
            property = damage > absorbed ? 0 : property - (int)(damage / ratio);
            hit.setDamageValue(damage - absorbed);
            Queue(new StrikeCommandSetProperty(property, word, isPlayer, isTargetSelf));
        }
    }
}
