/*
 * Queues the amount unclamped, whereas the percent variant limits a loss to keep 1 HP.
 */
namespace Dusmere.Game;

/// <summary>Changes the target's maximum HP.</summary>
[BattleFunction("AddMaxHp", "int")]
public sealed class FunctionLogicAddMaxHp : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandChangeMaxHealth(isPlayer, isTargetSelf, change));
}
