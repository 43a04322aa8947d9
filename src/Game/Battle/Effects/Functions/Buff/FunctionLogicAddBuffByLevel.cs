namespace Dusmere.Game;

/// <summary>A buff by the acting role's level.</summary>
[BattleFunction("AddBuffByLevel")]
public sealed class FunctionLogicAddBuffByLevel : FunctionLogicAddBuffByCount
{
    protected override int Count() => role.heroData.level;
}
