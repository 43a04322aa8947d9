namespace Dusmere.Game;

/// <summary>Adds so much to every hit of this round.</summary>
[BattleFunction("ChangeDamage", "int")]
public sealed class FunctionLogicChangeDamageValue : FunctionVKRBattleBase<int>
{
    protected override void ExecuteTargetOtherCommonds(int change) => DamageChange.Add(strikesFlowManager, change);
}
