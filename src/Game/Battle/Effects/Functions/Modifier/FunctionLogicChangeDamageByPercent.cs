namespace Dusmere.Game;

/// <summary>Scales every hit of this round. Parameter: the share that is added, 0.5 for half as much again.</summary>
[BattleFunction("ChangeDamageByPercent", "number")]
public sealed class FunctionLogicChangeDamageByPercent : FunctionVKRBattleBase<float>
{
    protected override void ExecuteTargetOtherCommonds(float percent) => DamageChange.Scale(strikesFlowManager, percent);
}
