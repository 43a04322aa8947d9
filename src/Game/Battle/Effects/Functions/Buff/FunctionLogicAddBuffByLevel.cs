namespace Dusmere.Game;

/// <summary>A buff by the acting role's level.</summary>
[BattleFunction("AddBuffByLevel", "Buff;number")]
public sealed class FunctionLogicAddBuffByLevel : FunctionLogicAddBuffByCount
{
    protected override int Count() => role.heroData.level;
}
