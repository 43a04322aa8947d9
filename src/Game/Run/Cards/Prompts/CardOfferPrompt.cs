namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;

/// <summary>One of a few cards that lie side by side. Ids without a row keep their place but can't be picked.</summary>
public abstract class CardOfferPrompt(IReadOnlyList<int> offered) : Prompt
{
    public IReadOnlyList<int> CardsResult =>
        [.. offered.Take(CardManager.MaxShowCardNum)
            .Where(static card => card > 0 && ConfigureManager.Instance.GetNewCard(card) is not null)];

    /// <summary>The language key of a title other than the window's own.</summary>
    public string? TitleKey { get; init; }

    public bool CanSkip { get; init; } = true;

    /// <summary>Notes, before the deck changes and the run is saved, that this choice is no longer due.</summary>
    public Action? Settled { get; init; }

    public override IEnumerable<Answer> Answers => CardsResult
        .Select(card => new Answer(nameof(Take), card, () => Take(card)))
        .Concat(CanSkip || CardsResult.Count == 0 ? [new Answer(nameof(Skip), Skip)] : []);

    public void Take(int card)
    {
        if (CardsResult.Contains(card))
        {
            Finish(done =>
            {
                Settled?.Invoke();
                Apply(card, done);
            });
        }
    }

    public void Skip()
    {
        if (CanSkip || CardsResult.Count == 0)
        {
            Finish(done =>
            {
                Settled?.Invoke();
                done();
            });
        }
    }

    protected abstract void Apply(int card, Action done);
}
