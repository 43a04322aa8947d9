namespace Dusmere.Game;

/// <summary>Parameter: what is added.</summary>
[BattleFunction("ChangeDamage")]
public sealed class FunctionLogicChangeDamageValue : FunctionVKRBattleBase<int>
{
    protected override void ExecuteTargetOtherCommonds(int change) => DamageChange.Add(strikesFlowManager, change);
}
