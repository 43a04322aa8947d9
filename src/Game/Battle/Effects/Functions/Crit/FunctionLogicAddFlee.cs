namespace Dusmere.Game;

/// <summary>Adds to the target's chance to evade.</summary>
[BattleFunction("AddFlee", "number")]
public sealed class FunctionLogicAddFlee : FunctionVKRBattleBase<float>
{
    protected override void Execute(float added) => Queue(new StrikeCommandAddFlee(isPlayer, isTargetSelf, added));
}
