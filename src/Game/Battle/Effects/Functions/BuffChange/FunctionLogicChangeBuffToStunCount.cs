namespace Dusmere.Game;

/// <summary>The enemy's buff becomes the number of stuns so far.</summary>
[BattleFunction("ChangeBuffToStunCount", "Buff")]
public sealed class FunctionLogicChangeBuffToStunCount : FunctionVKRBattleBase<int>
{
    protected override void Execute(int buffId)
    {
        int stuns = dataCenter.BattleRecordManager.GetStunCount();
        int change = stuns < 1 ? -BuffLogicManager.MostLayers : stuns - role.oppositeRole.getBuffLayer(buffId);
        QueueBuff(buffId, change);
    }
}
