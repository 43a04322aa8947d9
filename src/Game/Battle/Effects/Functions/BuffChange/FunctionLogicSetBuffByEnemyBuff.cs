namespace Dusmere.Game;

/// <summary>
/// Matches a buff of the other side. Parameters: the enemy's buff that is measured; the target's buff that becomes as large.
/// </summary>
[BattleFunction("SetBuffByEnemyBuff", "Buff;Buff")]
public sealed class FunctionLogicSetBuffByEnemyBuff : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int enemyBuff, int aimBuff) =>
        Queue(new StrikeCommandSetBuffByEnemyBuff(isPlayer, isTargetSelf, enemyBuff, aimBuff));
}
