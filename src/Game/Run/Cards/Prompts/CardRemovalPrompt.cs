namespace Dusmere.Game;

using System;
using System.Collections.Generic;

/// <summary>One of a few cards of the deck may go.</summary>
public sealed class CardRemovalPrompt(IReadOnlyList<int> offered) : CardOfferPrompt(offered)
{
    protected override void Apply(int card, Action done)
    {
        CardManager.Instance.DeleteCard(card, isNotify: false, checkAch: true);
        PlayerData.Instance.SaveData();
        done();
    }
}
