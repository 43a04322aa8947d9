namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Chosen hand cards of the target are frozen for some turns.</summary>
public sealed class StrikeCommandFreezeCardBySelect(bool isPlayer, bool isTargetSelf, int needSelectNum, int freezeCount)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public int FreezeCount { get; } = freezeCount;

    /// <summary>There is no card to choose, but only because some have to be played first.</summary>
    public bool IsTooSoon => Target.cardHands.Exists(card => card.IsOwedTurn) && Target.GetFreezableCards().Count == 0;

    public override bool IsRefusable =>
        Target.GetFreezableCards().Count is var offered && offered < Target.HandNum && offered <= NeedSelectNum;

    public override KeyedText GetDesc() =>
        new(IsRefusable ? "UIFreezeCardLeft" : IsTargetPlayer ? "UIFreezeCardSelf" : "UIFreezeCardEnemy", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.GetFreezableCards();

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        card.FrozenCount = FreezeCount;
        ShowMove(card);
    }
}
