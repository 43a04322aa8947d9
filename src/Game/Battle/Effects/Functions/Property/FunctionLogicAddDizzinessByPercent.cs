namespace Dusmere.Game;

/// <summary>Makes the stun meter hold more or less. Parameter: the share that is added.</summary>
[BattleFunction("AddDizzinessByPercent", "number")]
public sealed class FunctionLogicAddDizzinessByPercent : FunctionVKRBattleBase<float>
{
    protected override void Execute(float share) => Queue(new StrikeCommandMaxDizzChange(isPlayer, isTargetSelf, 1 + share));
}
