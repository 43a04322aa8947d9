namespace Dusmere.Game;

/// <summary>Sets how many cards the target draws each turn.</summary>
public sealed class StrikeCommandSetCardDraw(bool isPlayer, bool isTargetSelf, int number) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int m_DrawCardNum { get; } = number;

    public override void DealData(BattleDataCenter dataCenter) => TargetRole(dataCenter).heroData.cardNum = int.Max(0, m_DrawCardNum);
}
