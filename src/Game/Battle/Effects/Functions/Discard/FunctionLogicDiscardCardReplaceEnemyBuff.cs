/*
 * Queues the same command as "DiscardCardReplaceBuff", but passes role.oppositeRole as the buff's
 * owner; isPlayer and isTargetSelf go through unchanged.
 */
namespace Dusmere.Game;

/// <summary>As "DiscardCardByEnmeyBuff", but the layers are spent.</summary>
[BattleFunction("DiscardCardReplaceEnemyBuff", "Buff;number")]
public sealed class FunctionLogicDiscardCardReplaceEnemyBuff : FunctionVKRBattleBase<int, float>
{
    protected override void Execute(int buffId, float layers) =>
        Queue(new StrikeCommandDiscardCardReplaceBuff(isPlayer, isTargetSelf, buffId, layers, role.oppositeRole));
}
