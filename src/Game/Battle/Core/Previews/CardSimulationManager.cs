namespace Dusmere.Game;

using System;

/// <summary>Tries a card out: whether it can be played now, and what it would do.</summary>
public static class CardSimulationManager
{
    /// <summary>
    /// Previews a card and leaves the result on it. The callback is heard before this returns, but not while a choice of
    /// cards is open.
    /// </summary>
    public static void Simulate(BattleData_Card card, bool isFilterSpecialWhenSimulator, Action<PlayResult>? callback = null)
    {
        if (card.dataCenter.Logic.Simulate(card, isFilterSpecialWhenSimulator))
        {
            Judge(card);
            callback?.Invoke(card.Result);
        }
    }

    /// <summary>Previews a side's hand as its next turn will play it, and leaves the results on the cards.</summary>
    public static void SimulateTurn(BattleData_Role role)
    {
        if (role.dataCenter.Logic.SimulateTurn(role))
        {
            role.cardHands.ForEach(Judge);
        }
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

    private static void Judge(BattleData_Card card)
    {
        card.Result = card.IsCanPlay(card.Role, card.simulaterResult);
        card.IsInSpecial = card.Result.IsCanPlay() && card.IsCanSpecialBackColor(card.Role);
    }
}
