namespace Dusmere.Game;

/// <summary>Random deck cards come to the hand. Parameters: how many; element.</summary>
[BattleFunction("DrawRandomDeckToHandByElement", "int;element")]
public sealed class FunctionLogicDrawRandomDeckToHandByElement : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int count, int element) =>
        Queue(new StrikeCommandDrawRandomDeckToHandByElement(isPlayer, isTargetSelf, count, element));
}
