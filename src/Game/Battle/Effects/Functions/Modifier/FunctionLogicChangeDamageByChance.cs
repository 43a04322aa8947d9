namespace Dusmere.Game;

/// <summary>Parameters: what is added; the chance of it, rolled once for all hits. Previews show the hits unchanged.</summary>
[BattleFunction("ChangeDamageByChance")]
public sealed class FunctionLogicChangeDamageByChance : FunctionVKRBattleBase<int, float>
{
    protected override void ExecuteTargetOtherCommonds(int change, float chance)
    {
        if (!IsSimulating && dataCenter.Random.Fraction() < chance)
        {
            DamageChange.Add(strikesFlowManager, change);
        }
    }
}
