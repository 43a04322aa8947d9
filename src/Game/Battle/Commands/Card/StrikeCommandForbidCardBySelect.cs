/*
 * Offers a copy of the target's hand through the inherited selection flow and writes ForbidCount
 * onto each card that DealDataSelectedCard gets.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Chosen hand cards of the target can't be played for some turns.</summary>
public sealed class StrikeCommandForbidCardBySelect(bool isPlayer, bool isTargetSelf, int needSelectNum, int forbidCount)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public int ForbidCount { get; } = forbidCount;

    public override KeyedText GetDesc() => new(IsTargetPlayer ? "UIForbidCardSelf" : "UIForbidCardEnemy", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Target.GetHandCardCopy();

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        // Assigned, not added: a card at 3 ends at 2 when ForbidCount is 2.
        card.forbidCount = ForbidCount;
        ShowMove(card);
    }
}
