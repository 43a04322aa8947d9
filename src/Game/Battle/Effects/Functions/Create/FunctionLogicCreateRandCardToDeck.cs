namespace Dusmere.Game;

/// <summary>One card of the ids, anywhere into the deck. Parameters: card ids.</summary>
[BattleFunction("CreateRandCardToDeck", "NewCard;...")]
public sealed class FunctionLogicCreateRandCardToDeck : FunctionVKRBattleBase<ParameterText>
{
    protected override void Execute(ParameterText value)
    {
        int cardId = dataCenter.Random.Pick(value.IntsFrom(1), isUseSeed: true);
        Queue(new StrikeCommandCreateCardsToDeckById(isPlayer, isTargetSelf, cardId, 1));
    }
}
