/*
 * Checks that a card book lists known cards first, in the order of their colour, and that knowing
 * an upgrade is as good as knowing the card.
 */
namespace Dusmere.Game.Tests.Progression;

using System.Linq;
using Dusmere.ProtoConfig;
using Xunit;

public sealed class BookTabTests
{
    [Fact]
    public void Who_has_met_a_card_or_its_upgrade_finds_the_card_among_those_he_knows()
    {
        using var game = new AccountGame();
        AccountGame.Tables.defaultConfig.CardBookTabNum = "all";
        Put(id: 1, color: 2, next: 11);
        Put(id: 2, color: 1, next: 12);
        Put(id: 3, color: 1, next: 13);
        Put(id: 4, color: 3);
        game.Start();
        // Card 1 is known only through its upgrade 11, which gets no entry of its own. Card 3 has
        // the lowest colour but comes last, being unknown.
        AccountGame.Account.UnLockCard([4, 11, 2]);

        var tab = BookTab.AllOf(BookType.DeckBook).Single();

        Assert.Equal([(2, true), (1, true), (4, true), (3, false)], tab.Entries.Select(static entry => (entry.Id, entry.IsUnlock)));
    }

    private static void Put(int id, int color, int next = 0)
    {
        var cards = AccountGame.Tables.newCardConfig;
        cards[id] = new NewCard { id = id, cardType = color, nextLvCard = next };
        if (next != 0)
        {
            cards[next] = new NewCard { id = next, cardType = color, preLvCard = id };
        }
    }
}
