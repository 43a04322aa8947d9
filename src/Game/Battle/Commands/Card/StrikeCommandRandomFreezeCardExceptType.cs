namespace Dusmere.Game;

/// <summary>Freezes cards of all types but one, frozen or not.</summary>
public sealed class StrikeCommandRandomFreezeCardExceptType(bool isPlayer, bool isTargetSelf, int num, int round, int cardType)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int Num { get; } = num;

    public int Round { get; } = round;

    /// <summary>The type that is spared.</summary>
    public int CardType { get; } = cardType;

    public override void DealData(BattleDataCenter dataCenter)
    {
        var cards = TargetRole(dataCenter).cardHands.FindAll(card => card.Type != CardType);
        dataCenter.Random.PopSome(cards, Num).ForEach(card => card.FrozenCount = Round);
    }
}
