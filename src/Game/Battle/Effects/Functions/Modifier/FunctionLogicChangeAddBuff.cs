namespace Dusmere.Game;

/// <summary>Changes queued gains of a buff. Parameters: buff; what is added to each.</summary>
[BattleFunction("ChangeAddBuff", "Buff;int")]
public sealed class FunctionLogicChangeAddBuff : FunctionVKRBattleBase<int, int>
{
    protected override void ExecuteTargetOtherCommonds(int buffId, int amount) =>
        QueuedBuffs.Change(strikesFlowManager, buffId, layers => layers > 0 ? layers + amount : layers);
}
