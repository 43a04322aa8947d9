namespace Dusmere.Game;

/// <summary>One card of the ids, anywhere into the deck. Parameters: card ids, each a parameter.</summary>
[BattleFunction("CreateRandCardToDeck")]
public sealed class FunctionLogicCreateRandCardToDeck : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value)
    {
        int cardId = value.Int(1 + dataCenter.Random.Range(0, value.Count));
        Queue(new StrikeCommandCreateCardsToDeckById(isPlayer, isTargetSelf, cardId, 1));
    }
}
