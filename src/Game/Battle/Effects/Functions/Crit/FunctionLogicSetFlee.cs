namespace Dusmere.Game;

/// <summary>Sets the target's chance to evade.</summary>
[BattleFunction("SetFlee", "number")]
public sealed class FunctionLogicSetFlee : FunctionVKRBattleBase<float>
{
    protected override void Execute(float rate) => Queue(new StrikeCommandSetFlee(isPlayer, isTargetSelf, rate));
}
