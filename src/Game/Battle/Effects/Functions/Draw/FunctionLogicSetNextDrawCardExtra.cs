namespace Dusmere.Game;

/// <summary>The next card that the target draws brings so many copies.</summary>
[BattleFunction("SetNextDrawCardExtra", "int")]
public sealed class FunctionLogicSetNextDrawCardExtra : FunctionVKRBattleBase<int>
{
    protected override void Execute(int copies) => Queue(new StrikeCommandSetNextDrawCardExtra(isPlayer, isTargetSelf, copies));
}
