namespace Dusmere.Game;

/// <summary>Adds to the factor of the target's critical hits.</summary>
[BattleFunction("AddCriticalDamage", "number")]
public sealed class FunctionLogicAddCriticalDamage : FunctionVKRBattleBase<float>
{
    protected override void Execute(float added) => Queue(new StrikeCommandAddCriticalDamage(isPlayer, isTargetSelf, added));
}
