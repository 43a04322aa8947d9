namespace Dusmere.Game;

/// <summary>May scale every hit of this round, but not in previews. Parameters: the share that is added; the chance of it.</summary>
[BattleFunction("ChangeDamagePercentByChance", "number;share")]
public sealed class FunctionLogicChangeDamagePercentByChance : FunctionVKRBattleBase<float, float>
{
    protected override void ExecuteTargetOtherCommonds(float percent, float chance)
    {
        if (!dataCenter.IsPreviewingFace && dataCenter.Random.Fraction() < chance)
        {
            DamageChange.Scale(strikesFlowManager, percent);
        }
    }
}
