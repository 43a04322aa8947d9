/*
 * Queues the parameter as a difference, not as a new total, because isSetValue is false.
 */
namespace Dusmere.Game;

/// <summary>Changes the target's action points.</summary>
[BattleFunction("AddAction", "int")]
public sealed class FunctionLogicAddAction : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandActionChange(isPlayer, isTargetSelf, change, isSetValue: false));
}
