namespace Dusmere.Game;

[BattleFunction("AddBuffByHandCard")]
public sealed class FunctionLogicAddBuffByHandCard : FunctionLogicAddBuffByCount
{
    protected override int Count() => role.HandNum;
}
