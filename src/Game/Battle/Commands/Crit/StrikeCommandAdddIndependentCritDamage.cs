namespace Dusmere.Game;

/// <summary>Changes the factor of the target's independent critical hits; it never falls below 0.</summary>
public sealed class StrikeCommandAdddIndependentCritDamage(bool isPlayer, bool isTargetSelf, float pect)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public float pect { get; } = pect;

    protected override bool IsSkippedInPreview => true;

    public override void DealData(BattleDataCenter dataCenter)
    {
        var hero = TargetRole(dataCenter).heroData;
        hero.IndependentCriticalDamage = float.Max(0, hero.IndependentCriticalDamage + pect);
    }
}
