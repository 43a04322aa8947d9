namespace Dusmere.Game;

/// <summary>New cards replace frozen hand cards. Parameters: how many; card id of the new cards.</summary>
[BattleFunction("RandomReplaceCardByFreeze", "int;NewCard")]
public sealed class FunctionLogicRandomReplaceCardByFreeze : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int number, int cardId) =>
        Queue(new StrikeCommandRandomReplaceCardByFreeze(isPlayer, isTargetSelf, number, cardId));
}
