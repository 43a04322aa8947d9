/*
 * Offers the target's hand cards whose Type equals cardType, and swaps each chosen one for a new
 * card of aimCardId.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Chosen hand cards of a type are replaced by new ones.</summary>
public sealed class StrikeCommandReplaceHandCardByType(bool isPlayer, bool isTargetSelf, int selectCardNum, int cardType, int aimCardId)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, selectCardNum)
{
    public override KeyedText GetDesc() => new("UIReplaceCard", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.cardHands.FindAll(card => card.Type == cardType);

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        Target.DeleteCard(card);
        ShowMove(card);
        // The old card is already gone here, so when CreateCard gives null the hand ends up one
        // card shorter.
        if (BattleData_Card.CreateCard(aimCardId, Target) is { } replacement)
        {
            AddNewCard(replacement);
        }
    }
}
