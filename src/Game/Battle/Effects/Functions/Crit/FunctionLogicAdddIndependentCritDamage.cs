namespace Dusmere.Game;

/// <summary>As "AddCriticalDamage", for the hits that roll the independent rate.</summary>
[BattleFunction("AdddIndependentCritDamage", "number")]
public sealed class FunctionLogicAdddIndependentCritDamage : FunctionVKRBattleBase<float>
{
    protected override void Execute(float added) => Queue(new StrikeCommandAdddIndependentCritDamage(isPlayer, isTargetSelf, added));
}
