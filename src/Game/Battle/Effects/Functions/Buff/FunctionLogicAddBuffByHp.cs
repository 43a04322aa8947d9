namespace Dusmere.Game;

/// <summary>A buff by the HP that are left. Parameters: buff; percent of the acting role's HP.</summary>
[BattleFunction("AddBuffByHp", "Buff;int")]
public sealed class FunctionLogicAddBuffByHp : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int buffId, int percent) => QueueBuff(buffId, percent * role.heroData.hp / 100);
}
