namespace Dusmere.Game;

/// <summary>Parameters: card id; how many.</summary>
[BattleFunction("CreateCardsToDeckTopById")]
public sealed class FunctionLogicCreateCardsToDeckTopById : FunctionVKRBattleBase<int, int>
{
    protected override void Execute(int cardId, int number) =>
        Queue(new StrikeCommandCreateCardsToDeckTopById(isPlayer, isTargetSelf, cardId, number));
}
