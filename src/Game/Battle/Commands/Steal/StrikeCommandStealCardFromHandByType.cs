/*
 * Offers the cards in the opposite role's hand whose Type equals type, and moves each chosen one
 * to the acting role's hand.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Cards of a type from the hand of the acting role's opposite.</summary>
public sealed class StrikeCommandStealCardFromHandByType(bool isPlayer, bool isTargetSelf, int needSelectNum, int type)
    : StrikeCommandSteal(isPlayer, isTargetSelf, needSelectNum)
{
    /// <summary>
    /// The acting role gains whatever the target is, since the offer also comes from its opposite.
    /// </summary>
    protected override BattleData_Role Thief => Role;

    public override KeyedText GetDesc() => new("UIStealCardFromHand", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Role.oppositeRole.cardHands.FindAll(card => card.Type == type);

    protected override bool TakeCard(BattleData_Card card) => Thief.OppoHandToHand(card);
}
