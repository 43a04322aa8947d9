namespace Dusmere.Game;

/// <summary>A buff by the HP that the opposite role has lost.</summary>
[BattleFunction("AddBuffByEnemyLostHp", "Buff;number")]
public sealed class FunctionLogicAddBuffByEnemyLostHp : FunctionLogicAddBuffByCount
{
    protected override int Count() => role.oppositeRole.heroData.maxhp - role.oppositeRole.heroData.hp;
}
