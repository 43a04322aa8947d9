/*
 * Offers a copy of the whole deck of the acting role's opposite and moves each chosen card by
 * OppoDeckToHand.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>From the deck of the acting role's opposite.</summary>
public sealed class StrikeCommandStealCardFromDeck(bool isPlayer, bool isTargetSelf, int needSelectNum)
    : StrikeCommandSteal(isPlayer, isTargetSelf, needSelectNum)
{
    public override KeyedText GetDesc() => new("UIStealCardFromDeck", NeedSelectNum);

    public override IReadOnlyList<BattleData_Card> GetCardsToSelect() => Role.oppositeRole.GetDeckCardCopy();

    /// <summary>
    /// On false the base skips HandOver and the card keeps its owner.
    /// </summary>
    protected override bool TakeCard(BattleData_Card card) => Thief.OppoDeckToHand(card);
}
