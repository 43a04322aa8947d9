namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>The acting role gives hand cards away. They belong to the enemy then, but still act for the giver.</summary>
public sealed class StrikeCommandSelectHandCardToEnemy(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSelectCardBreakFlow(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new("UIGiveCard", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Role.GetHandCardCopy();

    protected override void DealDataSelectedCard(BattleData_Card card, int index)
    {
        if (Role.oppositeRole.OppoHandToHand(card))
        {
            card.HandOver(Role.oppositeRole, isActingForNewOwner: false);
        }

        ShowMove(card);
    }
}
