namespace Dusmere.Game;

/// <summary>Changes how often the monster counts as stunned, which makes it harder or easier to stun.</summary>
public sealed class StrikeCommandChangeStunCount(int value, bool isPlayer, bool isTargetSelf)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int data { get; } = value;

    public override void DealData(BattleDataCenter dataCenter)
    {
        if (!IsTargetPlayer)
        {
            dataCenter.BattleRecordManager.ChangeCountStun(data);
        }
    }
}
