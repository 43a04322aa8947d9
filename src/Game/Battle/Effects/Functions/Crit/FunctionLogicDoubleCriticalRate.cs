namespace Dusmere.Game;

/// <summary>Parameter: the factor.</summary>
[BattleFunction("DoubleCriticalRate")]
public sealed class FunctionLogicDoubleCriticalRate : FunctionVKRBattleBase<int>
{
    protected override void Execute(int factor) => Queue(new StrikeCommandDoubleCriticalRate(isPlayer, isTargetSelf, factor));
}
