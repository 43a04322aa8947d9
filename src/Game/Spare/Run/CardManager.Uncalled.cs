/*
 * Picks card ids out of the tables by a condition, and swaps and prices cards for the run in play.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.ProtoConfig;

public sealed partial class CardManager
{
    /// <summary>The cards of which a job may inherit one for a passed chapter.</summary>
    public List<int> GetJobCardsOfChapter(int jobID, int chapterID)
    {
        // A chapter beyond the table's count has no heirs, so the cards are not searched at all.
        return chapterID > Tables.GetAllChapters().Count ? [] : Ids(card => HeirsOf(card).ToIntList('|').Contains(jobID));

        string? HeirsOf(NewCard card) => chapterID switch
        {
            1 => card.InheritCardJop1,
            2 => card.InheritCardJop2,
            3 => card.InheritCardJop3,
            4 => card.InheritCardJop4,
            5 => card.InheritCardJop5,
            _ => null,
        };
    }

    public void ExchageCard(int formCard, int toCard)
    {
        // Replaced before it is announced, so listeners find the new card in place.
        Replace(formCard, toCard);
        Announce(DataChangeType.OnGetCard, toCard);
    }

    /// <summary>
    /// Free until a card has been removed. With a base of 10 and a factor of 5, two removals make
    /// it 20.
    /// </summary>
    public int CardForgeCost() =>
        Run.Hero.deleteCardNum is > 0 and var removed ? Tables.defaultConfig.DeleteBase + (removed * Tables.defaultConfig.DeleteFactor) : 0;

    public List<int> GetAllCardByType(int cardType) => Ids(card => card.cardType == cardType);
}
