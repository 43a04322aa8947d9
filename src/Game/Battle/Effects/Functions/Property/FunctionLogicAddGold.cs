/*
 * Passes the amount on in a queued command, so Execute itself leaves the gold untouched.
 */
namespace Dusmere.Game;

/// <summary>Changes the target's gold.</summary>
[BattleFunction("AddGold", "int")]
public sealed class FunctionLogicAddGold : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandAddGold(isPlayer, isTargetSelf, change));
}
