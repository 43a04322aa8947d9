namespace Dusmere.Game;

/// <summary>Parameter: what is added to the factor of critical hits.</summary>
[BattleFunction("AddCriticalDamage")]
public sealed class FunctionLogicAddCriticalDamage : FunctionVKRBattleBase<float>
{
    protected override void Execute(float added) => Queue(new StrikeCommandAddCriticalDamage(isPlayer, isTargetSelf, added));
}
