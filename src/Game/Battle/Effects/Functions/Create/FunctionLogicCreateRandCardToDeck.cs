namespace Dusmere.Game;

/// <summary>One card of the ids, anywhere into the deck. Parameters: card ids, each a parameter.</summary>
[BattleFunction("CreateRandCardToDeck")]
public sealed class FunctionLogicCreateRandCardToDeck : FunctionVKRBattleBase<ParameterText>
{
    protected override Signature Signature => new(Whole) { Surplus = Surplus.Repeated };

    protected override void Execute(ParameterText value)
    {
        int cardId = dataCenter.Random.Pick(value.IntsFrom(1), isUseSeed: true);
        Queue(new StrikeCommandCreateCardsToDeckById(isPlayer, isTargetSelf, cardId, 1));
    }
}
