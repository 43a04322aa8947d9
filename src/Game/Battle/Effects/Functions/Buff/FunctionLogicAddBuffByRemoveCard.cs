namespace Dusmere.Game;

/// <summary>As "AddBuffByDiscardCard", but the cards leave the battle.</summary>
[BattleFunction("AddBuffByRemoveCard", "int;Buff")]
public sealed class FunctionLogicAddBuffByRemoveCard : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int side, int buffId) =>
        Queue(new StrikeCommandAddBuffBySelectCard(isPlayer, isTargetSelf, isSelectSelf: side == 0, isRemoving: true, buffId));
}
