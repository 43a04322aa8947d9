namespace Dusmere.Game;

// Counters on random hand cards. They are set, not added to, and count down at the end of each turn of the owner.

/// <summary>Freezes cards that aren't frozen yet.</summary>
public sealed class StrikeCommandRandomFreezeCard(bool isPlayer, bool isTargetSelf, int frozenNum, int frozenCount) : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int FrozenNum { get; } = frozenNum;

    public int FrozenCount { get; } = frozenCount;

    public override void DealData(BattleDataCenter dataCenter)
    {
        var cards = TargetRole(dataCenter).cardHands.FindAll(card => !card.IsFrozen);
        dataCenter.Random.PopSome(cards, FrozenNum).ForEach(card => card.FrozenCount = FrozenCount);
    }
}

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

/// <summary>Forbids cards of all types but one.</summary>
public sealed class StrikeCommandRandomCantHandCardExceptType(bool isPlayer, bool isTargetSelf, int num, int round, int cardType)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int Num { get; } = num;

    public int Round { get; } = round;

    /// <summary>The type that is spared.</summary>
    public int CardType { get; } = cardType;

    public override void DealData(BattleDataCenter dataCenter)
    {
        var cards = TargetRole(dataCenter).cardHands.FindAll(card => card.Type != CardType);
        dataCenter.Random.PopSome(cards, Num).ForEach(card => card.forbidCount = Round);
    }
}
