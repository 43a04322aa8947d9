namespace Dusmere.Game;

/// <summary>Changes the mana that the hero brings into battles; the run keeps it.</summary>
public sealed class StrikeCommandChangeBaseMana(bool isPlayer, bool isTargetSelf, int change)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int m_ChangeMaxMana { get; } = change;

    public override void DealData(BattleDataCenter dataCenter)
    {
        var hero = TargetRole(dataCenter).heroData;
        hero.mp = int.Max(0, hero.mp + m_ChangeMaxMana);
    }
}
