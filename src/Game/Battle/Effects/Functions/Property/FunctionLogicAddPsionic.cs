/*
 * Hands the signed amount to a queued command; no limit is applied to it here.
 */
namespace Dusmere.Game;

/// <summary>Changes the target's psionic points.</summary>
[BattleFunction("AddPsionic", "int")]
public sealed class FunctionLogicAddPsionic : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandAddPsionic(isPlayer, isTargetSelf, change));
}
