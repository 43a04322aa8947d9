/*
 * Queues one discard command and names the acting role as the buff's owner, whichever side
 * isTargetSelf makes the target.
 */
namespace Dusmere.Game;

/// <summary>As "DiscardCardByBuff", but the layers are spent.</summary>
[BattleFunction("DiscardCardReplaceBuff", "Buff;number")]
public sealed class FunctionLogicDiscardCardReplaceBuff : FunctionVKRBattleBase<int, float>
{
    protected override void Execute(int buffId, float layers) =>
        Queue(new StrikeCommandDiscardCardReplaceBuff(isPlayer, isTargetSelf, buffId, layers, role));
}
