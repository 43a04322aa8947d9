namespace Dusmere.Game;

/// <summary>Copies a chosen hand card. Parameters: copies; element, 5 any.</summary>
[BattleFunction("CopyCardByElement", "int;element")]
public sealed class FunctionLogicCopyCardByElement : FunctionVKRBattleBase<int, int>, ICopiesCards
{
    protected override void Execute(int copies, int element) =>
        Queue(new StrikeCommandCopyCardByElement(isPlayer, isTargetSelf, copies, element, needSelectedNum: 1));
}
