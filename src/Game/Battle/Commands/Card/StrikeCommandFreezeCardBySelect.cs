namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Chosen hand cards of the target are frozen for some turns.</summary>
public sealed class StrikeCommandFreezeCardBySelect(bool isPlayer, bool isTargetSelf, int needSelectNum, int freezeCount)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public int FreezeCount { get; } = freezeCount;

    /// <summary>All cards have just thawed: there is none to choose.</summary>
    public bool IsTooSoon => Target.HandNum > 0 && !Target.cardHands.Exists(card => card.IsFreezable);

    public override KeyedText GetDesc() => new(IsTargetPlayer ? "UIFreezeCardSelf" : "UIFreezeCardEnemy", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.cardHands.FindAll(card => card.IsFreezable);

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        card.FrozenCount = FreezeCount;
        ShowMove(card);
    }
}
