namespace Dusmere.Game;

/// <summary>The target discards random cards. Parameters: the opposite role's buff; layers for each card.</summary>
[BattleFunction("DiscardCardByEnmeyBuff", "Buff;number")]
public sealed class FunctionLogicDiscardCardByEnmeyBuff : FunctionVKRBattleBase<int, float>
{
    protected override void Execute(int buffId, float layers) =>
        Queue(new StrikeCommandDiscardCardByBuff(isPlayer, isTargetSelf, buffId, layers, role.oppositeRole));
}
