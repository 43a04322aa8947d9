namespace Dusmere.Game;

/// <summary>Scales queued losses of a buff. Parameters: buff; the share that is added to each loss.</summary>
[BattleFunction("ChangeSubBuffByPercent", "Buff;number")]
public sealed class FunctionLogicChangeSubBuffByPercent : FunctionVKRBattleBase<int, float>
{
    protected override void ExecuteTargetOtherCommonds(int buffId, float share) =>
        QueuedBuffs.Change(strikesFlowManager, buffId, layers => layers < 0 ? (int)((share + 1) * layers) : layers);
}
