namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;

/// <summary>One of the hero's own cards, or none. What becomes of it is the business of <paramref name="picked"/>.</summary>
public abstract class DeckPickPrompt(IReadOnlyList<int> cards, Action<int> picked) : Prompt
{
    public IReadOnlyList<int> Cards { get; } = cards;

    /// <summary>The language key of a title other than the window's own.</summary>
    public string? TitleKey { get; init; }

    /// <summary>The gold that picking a card costs, taken here; none when it is free.</summary>
    public Func<int, int>? Price { get; init; }

    public override IEnumerable<Answer> Answers => Cards.Distinct()
        .Where(card => Price is null || Price(card) <= PlayerData.Instance.Hero.coin)
        .Select(card => new Answer(nameof(Pick), card, () => Pick(card)))
        .Append(new Answer(nameof(Skip), Skip));

    public bool Pick(int card)
    {
        if (!IsOpen || !Cards.Contains(card) || (Price is not null && !PlayerData.Instance.TryPay(Price(card))))
        {
            return false;
        }

        Finish(done =>
        {
            picked(card);
            done();
        });
        return true;
    }

    public void Skip() => Finish();
}
