namespace Dusmere.Game;

using System.Collections.Generic;

/// <summary>Discards without a choice. A monster's card that is knocked out of the hand so is owed a turn, unless by a stun.</summary>
public abstract class StrikeCommandDiscardBase(bool isPlayer, bool isTargetSelf) : StrikeCommandCardMove(isPlayer, isTargetSelf)
{
    public List<BattleData_Card> Sendto { get; } = [];

    /// <summary>A stun took the cards: the HUD's stun panel shows them.</summary>
    public bool isStunned => IntentionBelongTo is { IsBuffIntention: true, Definition.Timing: ETiming.AfterStunned };

    /// <summary>No card was knocked out, but only because some have to be played first.</summary>
    public bool IsTooSoon { get; private set; }

    /// <summary>Those of some hand cards that can be knocked out now.</summary>
    protected List<BattleData_Card> FindLoose(List<BattleData_Card> cards)
    {
        var loose = cards.FindAll(card => isStunned || !card.IsOwedTurn);
        IsTooSoon = Sendto.Count == 0 && loose.Count == 0 && cards.Count > 0;
        return loose;
    }

    protected void Discard(List<BattleData_Card> cards)
    {
        foreach (var card in cards)
        {
            if (Role.HandToGrave(card, isOwedTurn: isStunned ? card.IsOwedTurn : !Role.isPlayer))
            {
                Sendto.Add(card);
            }
        }
    }
}
