namespace Dusmere.Game;

/// <summary>Scales queued gains of a buff. Parameters: buff; the share that is added to each gain.</summary>
[BattleFunction("ChangeAddBuffByPercent", "Buff;number")]
public sealed class FunctionLogicChangeAddBuffByPercent : FunctionVKRBattleBase<int, float>
{
    protected override void ExecuteTargetOtherCommonds(int buffId, float share) =>
        QueuedBuffs.Change(strikesFlowManager, buffId, layers => layers > 0 ? (int)((share + 1) * layers) : layers);
}
