/*
 * Draws up to three candidates and lets DiscoverPrompt ask which one to add; the prompt receives
 * onDone, so the story waits for the choice.
 */
namespace Dusmere.RandomEvents.Effect;

using System;
using System.Collections.Generic;
using Dusmere.Game;

/// <summary>The player adds one of three cards of the hero's classes.</summary>
[RandomEventEffectAttr("DISCOVERCLASSCARD", "")]
public sealed class DisCoverClassCard : RandomEventEffect
{
    private const int Offers = 3;

    public override void Start(Action onDone)
    {
        var candidates = CardManager.Instance.GetAllCardsOfJobUpgradeFaction();
        var drawn = new List<int>();
        while (drawn.Count < Offers && candidates.Count > 0)
        {
            drawn.Add(candidates.RandomPop(popout: true));
        }

        Debug.Log("job three cards effect " + drawn.Count);
        // A prompt without cards would have no answer, so the effect must call onDone itself.
        if (drawn.Count == 0)
        {
            onDone();
            return;
        }

        new DiscoverPrompt(drawn).Ask(onDone);
    }
}
