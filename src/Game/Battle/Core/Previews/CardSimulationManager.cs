namespace Dusmere.Game;

using System;

/// <summary>Tries a card out: whether it can be played now, and what it would do.</summary>
public static class CardSimulationManager
{
    /// <summary>
    /// Previews a card and leaves the result on it. The callback is heard before this returns, but not while a choice of
    /// cards is open. In its turn, the card is tried out after those that lie before it in the hand.
    /// </summary>
    public static void Simulate(
        BattleData_Card card, bool isFilterSpecialWhenSimulator, Action<PlayResult>? callback = null, bool isInItsTurn = false)
    {
        if (!card.dataCenter.Logic.Simulate(card, isFilterSpecialWhenSimulator, isInItsTurn))
        {
            return;
        }

        card.Result = card.IsCanPlay(card.Role, card.simulaterResult);
        card.IsInSpecial = card.Result.IsCanPlay() && card.IsCanSpecialBackColor(card.Role);
        callback?.Invoke(card.Result);
    }

    /// <summary>Whether the card can be played now. One that its owner lacks the action points for needs no preview.</summary>
    public static bool CanPlay(BattleData_Card card)
    {
        if (card.IsShortOfAction)
        {
            return false;
        }

        Simulate(card, isFilterSpecialWhenSimulator: true);
        return card.Result.IsCanPlay();
    }
}
