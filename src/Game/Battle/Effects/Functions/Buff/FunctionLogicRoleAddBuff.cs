namespace Dusmere.Game;

/// <summary>Gives layers of a buff, or takes them away. Parameters: buff; layers.</summary>
[BattleFunction("AddBuff", "Buff;int")]
public sealed class FunctionLogicRoleAddBuff : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int buffId, int layer) => QueueBuff(buffId, layer);
}
