namespace Dusmere.Game;

/// <summary>Changes queued losses of a buff. Parameters: buff; what is added to each.</summary>
[BattleFunction("ChangeSubBuff", "Buff;int")]
public sealed class FunctionLogicChangeSubBuff : FunctionVKRBattleBase<int, int>
{
    protected override void ExecuteTargetOtherCommonds(int buffId, int amount) =>
        QueuedBuffs.Change(strikesFlowManager, buffId, layers => layers < 0 ? layers + amount : layers);
}
