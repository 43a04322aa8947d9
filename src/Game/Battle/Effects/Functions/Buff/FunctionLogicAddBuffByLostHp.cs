namespace Dusmere.Game;

/// <summary>A buff by the HP that the acting role has lost.</summary>
[BattleFunction("AddBuffByLostHp", "Buff;number")]
public sealed class FunctionLogicAddBuffByLostHp : FunctionLogicAddBuffByCount
{
    protected override int Count() => role.heroData.maxhp - role.heroData.hp;
}
