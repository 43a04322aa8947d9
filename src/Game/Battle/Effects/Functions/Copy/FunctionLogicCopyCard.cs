namespace Dusmere.Game;

/// <summary>Copies a chosen hand card. Parameter: how often.</summary>
[BattleFunction("CopyCard", "int")]
public sealed class FunctionLogicCopyCard : FunctionVKRBattleBase<int>, ICopiesCards
{
    protected override void Execute(int copies) => Queue(new StrikeCommandCopyCard(isPlayer, isTargetSelf, copies, needSelectNum: 1));
}
