namespace Dusmere.Game;

/// <summary>Parameter: how many copies the next drawn card brings.</summary>
[BattleFunction("SetNextDrawCardExtra")]
public sealed class FunctionLogicSetNextDrawCardExtra : FunctionVKRBattleBase<int>
{
    protected override void Execute(int copies) => Queue(new StrikeCommandSetNextDrawCardExtra(isPlayer, isTargetSelf, copies));
}
