namespace Dusmere.Game;

/// <summary>Every hand card with one of the ids. Parameter: card ids.</summary>
[BattleFunction("DiscardCardOrderIds", "NewCard-...")]
public sealed class FunctionLogicDiscardCardOrderIds : FunctionVKRBattleBase<ParameterText>
{
    private const int All = 100;

    protected override void Execute(ParameterText value)
    {
        foreach (int cardId in value.IntList(1))
        {
            Queue(new StrikeCommandDiscardOrderNumById(isPlayer, isTargetSelf, cardId, All));
        }
    }
}
