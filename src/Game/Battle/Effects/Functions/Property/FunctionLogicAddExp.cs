namespace Dusmere.Game;

/// <summary>Changes the experience that the player gets for a victory.</summary>
[BattleFunction("AddExp", "int")]
public sealed class FunctionLogicAddExp : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandAddExp(role, change));
}
