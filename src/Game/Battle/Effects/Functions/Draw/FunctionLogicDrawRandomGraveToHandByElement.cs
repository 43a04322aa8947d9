namespace Dusmere.Game;

/// <summary>Random grave cards come to the hand. Parameters: how many; element.</summary>
[BattleFunction("DrawRandomGraveToHandByElement", "int;element")]
public sealed class FunctionLogicDrawRandomGraveToHandByElement : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int count, int element) =>
        Queue(new StrikeCommandDrawRandomGraveToHandByElement(isPlayer, isTargetSelf, count, element));
}
