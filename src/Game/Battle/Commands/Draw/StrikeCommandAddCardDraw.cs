namespace Dusmere.Game;

/// <summary>Changes how many cards the target draws each turn.</summary>
public sealed class StrikeCommandAddCardDraw(bool isPlayer, bool isTargetSelf, int change) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int m_ChangeDrawCardNum { get; } = change;

    public override void DealData(BattleDataCenter dataCenter)
    {
        var hero = TargetRole(dataCenter).heroData;
        hero.cardNum = int.Max(0, hero.cardNum + m_ChangeDrawCardNum);
    }
}
