namespace Dusmere.Game;

[BattleFunction("AdddIndependentCritDamage")]
public sealed class FunctionLogicAdddIndependentCritDamage : FunctionVKRBattleBase<float>
{
    protected override void Execute(float added) => Queue(new StrikeCommandAdddIndependentCritDamage(isPlayer, isTargetSelf, added));
}
