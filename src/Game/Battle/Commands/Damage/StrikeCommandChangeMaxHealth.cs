namespace Dusmere.Game;

/// <summary>Changes the target's maximum HP; what is above it goes, but that never kills.</summary>
public sealed class StrikeCommandChangeMaxHealth(bool isPlayer, bool isTargetSelf, int change)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int m_MaxHpChangeValue { get; } = change;

    public override void DealData(BattleDataCenter dataCenter)
    {
        var hero = TargetRole(dataCenter).heroData;
        hero.maxhp = int.Max(1, hero.maxhp + m_MaxHpChangeValue);
        hero.hp = int.Min(hero.hp, hero.maxhp);
    }
}
