namespace Dusmere.Game;

/// <summary>Parameters: the opposite role's buff; layers for each card.</summary>
[BattleFunction("DiscardCardByEnmeyBuff")]
public sealed class FunctionLogicDiscardCardByEnmeyBuff : FunctionVKRBattleBase<int, float>
{
    protected override void Execute(int buffId, float layers) =>
        Queue(new StrikeCommandDiscardCardByBuff(isPlayer, isTargetSelf, buffId, layers, role.oppositeRole));
}
