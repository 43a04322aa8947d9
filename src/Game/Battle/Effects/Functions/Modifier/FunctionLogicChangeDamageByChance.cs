namespace Dusmere.Game;

/// <summary>May add to every hit of this round, but not in previews. Parameters: what is added; the chance, rolled once.</summary>
[BattleFunction("ChangeDamageByChance", "int;share")]
public sealed class FunctionLogicChangeDamageByChance : FunctionVKRBattleBase<int, float>
{
    protected override void ExecuteTargetOtherCommonds(int change, float chance)
    {
        if (!dataCenter.IsPreviewingFace && dataCenter.Random.Fraction() < chance)
        {
            DamageChange.Add(strikesFlowManager, change);
        }
    }
}
