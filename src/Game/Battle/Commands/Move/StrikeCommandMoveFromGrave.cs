/*
 * Shared course for moving random grave cards: MoveCards filters with IsMeant, draws up to num
 * cards and hands each to Move, the two steps that subclasses replace.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Moves random cards of the grave; never the card that acts.</summary>
public abstract class StrikeCommandMoveFromGrave(bool isPlayer, bool isTargetSelf, int num) : StrikeCommandCardMove(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> Sendto { get; } = [];

    protected sealed override void MoveCards(BattleDataCenter dataCenter)
    {
        if (Role.GraveNum == 0)
        {
            ReportNoCard(isSpecialCard: false);
            return;
        }

        var cards = Role.cardGraves.FindAll(card => card != CardBelongTo && IsMeant(card));
        // FindAll runs Move on each drawn card and keeps those that moved, so Sendto can hold
        // fewer than num.
        Sendto.AddRange(dataCenter.Random.PopSome(cards, num, isUseSeed: true).FindAll(Move));
    }

    protected virtual bool IsMeant(BattleData_Card card) => true;

    protected virtual bool Move(BattleData_Card card) => Role.GraveToHand(card) is not null;
}
