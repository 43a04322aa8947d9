namespace Dusmere.Game;

[BattleFunction("AddBuffByEnemyLostHp")]
public sealed class FunctionLogicAddBuffByEnemyLostHp : FunctionLogicAddBuffByCount
{
    protected override int Count() => role.oppositeRole.heroData.maxhp - role.oppositeRole.heroData.hp;
}
