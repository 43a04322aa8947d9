namespace Dusmere.Game;

/// <summary>Freezes cards that aren't frozen yet.</summary>
public sealed class StrikeCommandRandomFreezeCard(bool isPlayer, bool isTargetSelf, int frozenNum, int frozenCount)
    : BaseBattleStrikeCommand(isPlayer, isTargetSelf)
{
    public int FrozenNum { get; } = frozenNum;

    public int FrozenCount { get; } = frozenCount;

    /// <summary>Some card was there to be frozen.</summary>
    public bool HasFrozen { get; private set; }

    /// <summary>None was, but only because some have to be played first.</summary>
    public bool IsTooSoon { get; private set; }

    public override void DealData(BattleDataCenter dataCenter)
    {
        var role = TargetRole(dataCenter);
        var cards = role.GetFreezableCards();

        // Which cards a turn will lack is left to chance, unless it lacks them all.
        if (dataCenter.Preview.ForeseenRole == role && FrozenNum < cards.Count)
        {
            return;
        }

        var frozen = dataCenter.Random.PopSome(cards, FrozenNum);
        frozen.ForEach(card => card.FrozenCount = FrozenCount);
        HasFrozen = frozen.Count > 0;
        IsTooSoon = !HasFrozen && role.cardHands.Exists(card => card.IsOwedTurn);
    }
}
