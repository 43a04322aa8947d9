namespace Dusmere.Game;

/// <summary>Copies a chosen deck card onto the deck. Parameters: copies; element, 5 any.</summary>
[BattleFunction("CopyDeckElementCard", "int;element")]
public sealed class FunctionLogicCopyDeckElementCard : FunctionVKRBattleBase<int, int>, ICopiesCards
{
    protected override void Execute(int copies, int element) =>
        Queue(new StrikeCommandCopyDeckElementCard(isPlayer, isTargetSelf, copies, element, needSelectNum: 1));
}
