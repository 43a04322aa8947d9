namespace Dusmere.Game;

/// <summary>Parameter: copies of the one chosen card.</summary>
[BattleFunction("CopyCard")]
public sealed class FunctionLogicCopyCard : FunctionVKRBattleBase<int>
{
    protected override void Execute(int copies) => Queue(new StrikeCommandCopyCard(isPlayer, isTargetSelf, copies, needSelectNum: 1));
}
