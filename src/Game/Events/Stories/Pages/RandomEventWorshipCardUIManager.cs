namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;

/// <summary>A page that wants to see a card of the deck. For an empty deck it has another button, and asks for none.</summary>
public sealed class RandomEventWorshipCardUIManager(string titleKey, RandomEventStoryBoardRuntime page, Action<RandomEventMessage> send)
    : RandomEventBaseUIManager(titleKey, page, [Option(page.GetChoiceGroups()[ButtonForDeck])])
{
    /// <summary>Its one button opens the deck: answer with <see cref="Offer"/>.</summary>
    public bool WantsCard { get; } = ButtonForDeck == 1;

    public override IEnumerable<Answer> Answers =>
        WantsCard ? Deck.Distinct().Select(card => new Answer(nameof(Offer), card, () => Offer(card))) : base.Answers;

    private static List<int> Deck => PlayerData.Instance.Hero.cards;

    private static int ButtonForDeck => Deck.Count > 0 ? 1 : 0;

    public override void Choose(int index)
    {
        if (!WantsCard)
        {
            base.Choose(index);
        }
    }

    /// <summary>Shows the card to the story; it stays in the deck unless the outcome takes it.</summary>
    public void Offer(int card)
    {
        if (WantsCard && Deck.Contains(card))
        {
            Close(() => send(new RandomEventMessageWorshipCard(1, card)));
        }
    }

    protected override void StoryBoardOptionOnClick(int optionIndex) => send(new RandomEventMessageWorshipCard(0));
}
