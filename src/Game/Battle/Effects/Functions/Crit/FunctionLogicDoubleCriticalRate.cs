namespace Dusmere.Game;

/// <summary>Multiplies the target's chance of a critical hit. Parameter: the factor.</summary>
[BattleFunction("DoubleCriticalRate", "int")]
public sealed class FunctionLogicDoubleCriticalRate : FunctionVKRBattleBase<int>
{
    protected override void Execute(int factor) => Queue(new StrikeCommandDoubleCriticalRate(isPlayer, isTargetSelf, factor));
}
