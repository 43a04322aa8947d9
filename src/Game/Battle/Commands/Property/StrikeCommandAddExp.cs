namespace Dusmere.Game;

/// <summary>Changes the experience that the player gets for a victory.</summary>
public sealed class StrikeCommandAddExp(BattleData_Role role, int addValue) : BaseBattleStrikeCommand(role.isPlayer, true)
{
    public int _addValue { get; } = addValue;

    public override void DealData(BattleDataCenter dataCenter)
    {
        if (isPlayer)
        {
            dataCenter.Result.rewardExpNum = int.Max(0, dataCenter.Result.rewardExpNum + _addValue);
        }
    }
}
