namespace Dusmere.Game;

[BattleFunction("AddBuffByEnemyHandCard")]
public sealed class FunctionLogicAddBuffByEnemyHandCard : FunctionLogicAddBuffByCount
{
    protected override int Count() => role.oppositeRole.HandNum;
}
