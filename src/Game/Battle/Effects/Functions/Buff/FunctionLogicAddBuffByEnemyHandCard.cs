namespace Dusmere.Game;

/// <summary>A buff by the cards in the opposite role's hand.</summary>
[BattleFunction("AddBuffByEnemyHandCard", "Buff;number")]
public sealed class FunctionLogicAddBuffByEnemyHandCard : FunctionLogicAddBuffByCount
{
    protected override int Count() => role.oppositeRole.HandNum;
}
