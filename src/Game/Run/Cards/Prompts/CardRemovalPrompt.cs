namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>One of a few cards of the deck may go.</summary>
public sealed class CardRemovalPrompt(IReadOnlyList<int> offered) : CardOfferPrompt(offered)
{
    /// <summary>Set by a window that shows the card go before the flow continues. It has left the deck by then.</summary>
    public Action<Action>? ActOut { get; set; }

    protected override void Apply(int card, Action done)
    {
        CardManager.Instance.DeleteCard(card, isNotify: false, checkAch: true);
        PlayerData.Instance.SaveData();
        (ActOut ?? (static end => end()))(done);
    }
}
