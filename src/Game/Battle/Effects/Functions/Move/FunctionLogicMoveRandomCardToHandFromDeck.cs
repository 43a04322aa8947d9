namespace Dusmere.Game;

/// <summary>Deck cards of random ids come to the hand. Parameters: how many; card ids.</summary>
[BattleFunction("MoveRandCardToHandFromDeck", "int;NewCard-...")]
public sealed class FunctionLogicMoveRandomCardToHandFromDeck : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandMoveRandomCardToHandFromDeck(isPlayer, isTargetSelf, value.Int(1), value.IntList(2)));
}
