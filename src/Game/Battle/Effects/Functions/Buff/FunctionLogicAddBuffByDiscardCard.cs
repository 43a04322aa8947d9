namespace Dusmere.Game;

/// <summary>The player discards any number of cards, each for a layer. Parameters: whose hand, 0 the own; buff.</summary>
[BattleFunction("AddBuffByDiscardCard", "int;Buff")]
public sealed class FunctionLogicAddBuffByDiscardCard : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int side, int buffId) =>
        Queue(new StrikeCommandAddBuffBySelectCard(isPlayer, isTargetSelf, isSelectSelf: side == 0, isRemoving: false, buffId));
}
