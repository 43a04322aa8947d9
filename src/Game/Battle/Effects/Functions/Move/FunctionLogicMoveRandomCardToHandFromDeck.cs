namespace Dusmere.Game;

/// <summary>Parameters: how many; card ids joined by "-".</summary>
[BattleFunction("MoveRandCardToHandFromDeck")]
public sealed class FunctionLogicMoveRandomCardToHandFromDeck : FunctionVKRBattleBase<ParameterText>
{
    protected override int ParameterCount => 2;

    protected override void Execute(ParameterText value) =>
        Queue(new StrikeCommandMoveRandomCardToHandFromDeck(isPlayer, isTargetSelf, value.Int(1), value.IntList(2)));
}
