namespace Dusmere.Game;

/// <summary>A buff by the cards in the acting role's hand.</summary>
[BattleFunction("AddBuffByHandCard", "Buff;number")]
public sealed class FunctionLogicAddBuffByHandCard : FunctionLogicAddBuffByCount
{
    protected override int Count() => role.HandNum;
}
