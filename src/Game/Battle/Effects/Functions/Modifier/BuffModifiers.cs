namespace Dusmere.Game;

using System;

// Second-pass functions: they change the buffs that others give or take in this round.

/// <summary>Changes queued gains of a buff. Parameters: buff; what is added to each.</summary>
[BattleFunction("ChangeAddBuff")]
public sealed class FunctionLogicChangeAddBuff : FunctionVKRBattleBase<int, int>
{
    protected override void ExecuteTargetOtherCommonds(int buffId, int amount) =>
        QueuedBuffs.Change(strikesFlowManager, buffId, layers => layers > 0 ? layers + amount : layers);
}

/// <summary>Parameters: buff; the share that is added to each gain.</summary>
[BattleFunction("ChangeAddBuffByPercent")]
public sealed class FunctionLogicChangeAddBuffByPercent : FunctionVKRBattleBase<int, float>
{
    protected override void ExecuteTargetOtherCommonds(int buffId, float share) =>
        QueuedBuffs.Change(strikesFlowManager, buffId, layers => layers > 0 ? (int)((share + 1) * layers) : layers);
}

/// <summary>Changes queued losses of a buff. Parameters: buff; what is added to each.</summary>
[BattleFunction("ChangeSubBuff")]
public sealed class FunctionLogicChangeSubBuff : FunctionVKRBattleBase<int, int>
{
    protected override void ExecuteTargetOtherCommonds(int buffId, int amount) =>
        QueuedBuffs.Change(strikesFlowManager, buffId, layers => layers < 0 ? layers + amount : layers);
}

/// <summary>Parameters: buff; the share that is added to each loss.</summary>
[BattleFunction("ChangeSubBuffByPercent")]
public sealed class FunctionLogicChangeSubBuffByPercent : FunctionVKRBattleBase<int, float>
{
    protected override void ExecuteTargetOtherCommonds(int buffId, float share) =>
        QueuedBuffs.Change(strikesFlowManager, buffId, layers => layers < 0 ? (int)((share + 1) * layers) : layers);
}

internal static class QueuedBuffs
{
    public static void Change(StrikesFlowManager flow, int buffId, Func<int, int> change)
    {
        foreach (var command in flow.GetCommondsByType<StrikeCommandRoleAddBuff>())
        {
            if (command.GetBuffChangedID == buffId)
            {
                command.SetBuffValue(buffId, change(command.GetBuffChangedLayer));
            }
        }
    }
}
