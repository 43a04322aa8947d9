namespace Dusmere.Game;

/// <summary>New cards replace random hand cards. Parameters: how many; card id of the new cards.</summary>
[BattleFunction("RandomReplaceCard", "int;NewCard")]
public sealed class FunctionLogicRandomReplaceCard : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int number, int cardId) =>
        Queue(new StrikeCommandRandomReplaceCard(isPlayer, isTargetSelf, number, cardId));
}
