namespace Dusmere.Game;

[BattleFunction("AddBuffByLevel")]
public sealed class FunctionLogicAddBuffByLevel : FunctionLogicAddBuffByCount
{
    protected override int Count() => role.heroData.level;
}
