/*
 * Gives, offers or takes away cards when the gift for the start of a run is carried out. Each
 * effect is filed under the key in its attribute; GiftEffect checks the parameters and calls Give,
 * which has to pass done on so that the next entry can begin. CardGift holds the draws that the
 * legend and curse effects share, while AddRandomCard draws its own offers and leaves the choice
 * to the player.
 */
namespace Dusmere.InitialRewardEffect;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;

/// <summary>An effect that brings legends or curses.</summary>
internal abstract class CardGift(int parameters) : GiftEffect(parameters)
{
    private const int Legend = 3;

    protected static List<int> DrawLegends(int count)
    {
        var drawn = new List<int>();
        for (int i = 0; i < count; i++)
        {
            drawn.Add(Cards.GetRandomOrderLvCard(Legend, drawn, canUp: true));
        }

        // A draw of 0 stands for no card and is dropped here, so the list may be shorter than
        // count.
        return drawn.FindAll(static card => card != 0);
    }

    protected static List<int> DrawCurses(int count)
    {
        var tables = ConfigureManager.Instance;
        var pool = tables.defaultConfig.CurseCardPoolForRandom.ToIntList('|').FindAll(card => tables.GetNewCard(card) is not null);
        // The clamp stops the draws when the pool is used up: a count of 5 with 3 cards left gives
        // 3, and a negative count gives none.
        return [.. Enumerable.Range(0, int.Clamp(count, 0, pool.Count)).Select(_ => pool.RandomPop(popout: true))];
    }
}

[InitialRewardEffectAttr("AddRandomCurseCard", "int")]
internal sealed class AddRandomCurseCard() : CardGift(1)
{
    protected override void Give(List<string> given, Action done) => Cards.AddCard(DrawCurses(given[0].ToInt()), isNeedPop: true, done);
}

[InitialRewardEffectAttr("AddRandomLegendCard", "int")]
internal sealed class AddRandomLegendCard() : CardGift(1)
{
    protected override void Give(List<string> given, Action done) => Cards.AddCard(DrawLegends(given[0].ToInt()), isNeedPop: true, done);
}

[InitialRewardEffectAttr("AddRandomLegendAndCurseCard", "")]
internal sealed class AddRandomLegendAndCurseCard() : CardGift(0)
{
    protected override void Give(List<string> given, Action done)
    {
        List<int> pair = [.. DrawLegends(1), .. DrawCurses(1)];
        Cards.AddCard(pair, isNeedPop: false, null);
        // The notice carries done, and AddCard gets null, so the end is reported only once.
        new CardsGainNotice(pair).Ask(done);
    }
}

/// <summary>One choice among three cards for each parameter, which holds the weights of the card levels 0-1-2-3.</summary>
[InitialRewardEffectAttr("AddRandomCard", "int-4;...")]
internal sealed class AddRandomCard() : GiftEffect(1)
{
    /// <summary>
    /// Takes the place of the exact count, so the 1 passed to the base class has no effect here.
    /// </summary>
    protected override bool Fits(List<string> given) => given.Count > 0;

    /// <summary>
    /// ConvertAll draws every offer before the first prompt is asked, so a choice can't influence
    /// the offers after it.
    /// </summary>
    protected override void Give(List<string> given, Action done) =>
        Flow.ForEach(
            given.ConvertAll(static weights => DrawOffer(weights.ToIntList('-'))),
            static (offer, next) => new CardChoicePrompt(offer).Ask(next),
            done);

    private static List<int> DrawOffer(List<int> weights)
    {
        var offer = new List<int>();
        while (offer.Count < CardManager.MaxShowCardNum)
        {
            // A weight's place in the list is its level, so 0-70-25-5 makes level 1 the likeliest.
            int level = new List<int> { 0, 1, 2, 3 }.RandomPop(weights);
            if (level == 0)
            {
                Debug.LogError("111111111111111111111");
            }

            offer.Add(Cards.GetRandomOrderLvCard(level, offer, canUp: true));
        }

        return offer;
    }
}

[InitialRewardEffectAttr("DeleteCard", "int")]
internal sealed class DeleteCard() : GiftEffect(1)
{
    protected override void Give(List<string> given, Action done) => Cards.LossCardByNum(given[0].ToInt(), _ => done());
}
