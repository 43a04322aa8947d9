/*
 * Swaps layers by queueing two opposite changes worked out from one reading.
 */
namespace Dusmere.Game;

/// <summary>Two buffs of the target swap their layers.</summary>
[BattleFunction("ExchangeBuff", "Buff;Buff")]
public sealed class FunctionLogicExchangeBuff : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int buffA, int buffB)
    {
        // With buffA at 2 and buffB at 5 this is 3: buffA gets +3, buffB -3.
        int change = AimRole.getBuffLayer(buffB) - AimRole.getBuffLayer(buffA);
        if (AimRole.getRolesBuff(buffA) is not null || AimRole.getRolesBuff(buffB) is not null)
        {
            QueueBuff(buffA, change);
            QueueBuff(buffB, -change);
        }
    }
}
