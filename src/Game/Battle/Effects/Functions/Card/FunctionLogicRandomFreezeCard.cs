namespace Dusmere.Game;

/// <summary>Random hand cards freeze that aren't frozen yet. Parameters: how many; turns.</summary>
[BattleFunction("RandomFreezeCard", "int;int")]
public sealed class FunctionLogicRandomFreezeCard : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int number, int turns) =>
        Queue(new StrikeCommandRandomFreezeCard(isPlayer, isTargetSelf, number, turns));
}
