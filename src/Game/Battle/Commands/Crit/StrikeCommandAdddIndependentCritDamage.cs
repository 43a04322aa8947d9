namespace Dusmere.Game;

public sealed class StrikeCommandAdddIndependentCritDamage(bool isPlayer, bool isTargetSelf, float pect) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public float pect { get; } = pect;

    public override void DealData(BattleDataCenter dataCenter)
    {
        var hero = TargetRole(dataCenter).heroData;
        hero.IndependentCriticalDamage = float.Max(0, hero.IndependentCriticalDamage + pect);
    }
}
