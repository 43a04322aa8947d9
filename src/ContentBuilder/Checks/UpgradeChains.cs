/*
 * Compares the links between cards in both directions, then follows them forwards. Run indexes the
 * cards by id, so ids must be unique, and tells at most one mistake per card: a successor that
 * doesn't point back, a predecessor that doesn't point forward, or a circle. A link to an id that
 * no card has is passed over.
 */
namespace Dusmere.ContentBuilder;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>Does a card that another one turns into know that card, and does every chain of upgrades end?</summary>
internal sealed class UpgradeChains : ICheck
{
    public void Run(ContentTables tables, BuildContext context)
    {
        var cards = tables.Rows<NewCard>().ToDictionary(entry => entry.Row.id, entry => entry.Row);
        foreach (var (card, source) in tables.Rows<NewCard>())
        {
            if (cards.TryGetValue(card.nextLvCard, out var next) && next.preLvCard != card.id)
            {
                Tell(
                    source,
                    nameof(card.nextLvCard),
                    $"card {card.id} becomes card {next.id}, which therefore needs preLvCard: {card.id}");
            }
            else if (cards.TryGetValue(card.preLvCard, out var before) && before.nextLvCard != card.id)
            {
                Tell(
                    source,
                    nameof(card.preLvCard),
                    $"card {card.id} comes from card {before.id}, which therefore needs nextLvCard: {card.id}");
            }
            else if (Upgrades(card).Take(cards.Count).Contains(card))
            {
                context.Report.Error(source.PlaceOf(nameof(card.nextLvCard)), $"the upgrades of card {card.id} go round in a circle");
            }
        }

        // What a card takes over from the one that it is like was true of that one.
        void Tell(TableRow source, string column, string advice)
        {
            var place = source.PlaceOf(column);
            // A place in another file, or above the row's first line, belongs to the card that
            // this one is like.
            bool isOwn = place.File == source.Place.File && place.Line >= source.Place.Line;
            context.Report.Error(
                isOwn ? place : source.Place,
                isOwn ? advice : $"card {source.Key} has {column}: {source[column]} from the card that it is like; give it its own, or 0");
        }

        // Goes on until nextLvCard names no card, and so never ends once it runs into a circle.
        // Run therefore takes no more steps than there are cards: if 1 and 2 form a circle, the
        // upgrades of 1 begin with 2 and 1, and two steps are enough to meet 1 again.
        IEnumerable<NewCard> Upgrades(NewCard? card)
        {
            while (cards.TryGetValue(card!.nextLvCard, out card))
            {
                yield return card;
            }
        }
    }
}
