namespace Dusmere.Game;

/// <summary>Sets the target's chance of a critical hit.</summary>
[BattleFunction("SetCriticalRate", "number")]
public sealed class FunctionLogicSetCriticalRate : FunctionVKRBattleBase<float>
{
    protected override void Execute(float rate) => Queue(new StrikeCommandSetCriticalRate(isPlayer, isTargetSelf, rate));
}
