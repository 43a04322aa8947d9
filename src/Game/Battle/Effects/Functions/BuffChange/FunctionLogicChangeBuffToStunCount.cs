namespace Dusmere.Game;

/// <summary>The enemy's buff becomes the number of stuns so far.</summary>
[BattleFunction("ChangeBuffToStunCount", "Buff")]
public sealed class FunctionLogicChangeBuffToStunCount : FunctionVKRBattleBase<int>
{
    private const int All = -999;

    protected override void Execute(int buffId)
    {
        int stuns = dataCenter.BattleRecordManager.GetStunCount();
        int change = stuns < 1 ? All : stuns - role.oppositeRole.getBuffLayer(buffId);
        QueueBuff(buffId, change);
    }
}
