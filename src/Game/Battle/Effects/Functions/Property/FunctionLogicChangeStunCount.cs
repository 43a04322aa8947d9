namespace Dusmere.Game;

/// <summary>Changes how often the monster counts as stunned; must aim at the monster.</summary>
[BattleFunction("ChangeStunCount", "int")]
public sealed class FunctionLogicChangeStunCount : FunctionVKRBattleBase<int>
{
    protected override void Execute(int change) => Queue(new StrikeCommandChangeStunCount(change, isPlayer, isTargetSelf));
}
