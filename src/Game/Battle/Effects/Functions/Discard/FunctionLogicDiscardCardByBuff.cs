namespace Dusmere.Game;

/// <summary>The target discards random cards. Parameters: the acting role's buff; layers for each card.</summary>
[BattleFunction("DiscardCardByBuff", "Buff;number")]
public sealed class FunctionLogicDiscardCardByBuff : FunctionVKRBattleBase<int, float>
{
    protected override void Execute(int buffId, float layers) =>
        Queue(new StrikeCommandDiscardCardByBuff(isPlayer, isTargetSelf, buffId, layers, role));
}
