namespace Dusmere.Game;

/// <summary>The next card that the target draws brings copies along.</summary>
public sealed class StrikeCommandSetNextDrawCardExtra(bool isPlayer, bool isTargetSelf, int extraDrawNum)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public override void DealData(BattleDataCenter dataCenter) => TargetRole(dataCenter).ExtraCards += extraDrawNum;
}
