/*
 * Supplies the prompt, the candidates and the effect on each chosen card for the selection flow
 * that it inherits.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Cards of the target's hand are chosen and go to its grave.</summary>
public sealed class StrikeCommandDiscardCard(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new(IsTargetPlayer ? "UIDiscardCardSelf" : "UIDiscardCardEnemy", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.GetHandCardCopy();

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        // Only a card that HandToGrave really moved is recorded as a discard; ShowMove below runs
        // either way.
        if (Target.HandToGrave(card))
        {
            dataCenter.Events.Raise(new BattleEventRecordDiscardCard(card));
        }

        ShowMove(card);
    }
}
