/*
 * Makes one answer of each card; taking one finishes the prompt and adds that card, with done
 * passed along.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;

/// <summary>A few cards, of which one must be taken.</summary>
public sealed class DiscoverPrompt(IReadOnlyList<int> cards) : Prompt
{
    public IReadOnlyList<int> optionsCards => cards;

    public override IEnumerable<Answer> Answers => cards.Select(card => new Answer(nameof(Take), card, () => Take(card)));

    public void Take(int card)
    {
        // A card that was not offered changes nothing and does not finish the prompt.
        if (cards.Contains(card))
        {
            Finish(done => CardManager.Instance.AddPickedCard(card, done));
        }
    }
}
