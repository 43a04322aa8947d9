namespace Dusmere.Game;

[BattleFunction("AddBuffByLostHp")]
public sealed class FunctionLogicAddBuffByLostHp : FunctionLogicAddBuffByCount
{
    protected override int Count() => role.heroData.maxhp - role.heroData.hp;
}
