/*
 * Builds the tabs of a collection book from a list of titles in the config and the account's
 * unlocked and locked entries. AllOf picks the sources for the book, Tabs joins them by type, and
 * Named pairs them with the titles. Cards take one more pass, WithoutUpgrades, which drops the
 * upgrades and sorts anew. The entries are copied into each tab, so later unlocks show only after
 * AllOf is called again.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.QellData;

/// <summary>One tab of a collection book: what was met comes first.</summary>
public sealed record BookTab(string TitleKey, IReadOnlyList<BookEntry> Entries)
{
    /// <summary>
    /// A title that holds a place but makes no tab. "A;NULL;B" gives two tabs, with the entries of
    /// types 0 and 2; it is filtered only after numbering, so B keeps its type. A null list of
    /// titles gives no tabs.
    /// </summary>
    private const string NoTab = "NULL";

    public int Unlocked => Entries.Count(static entry => entry.IsUnlock);

    private static AccountDataManager Account => AccountDataManager.Instance;

    /// <summary>The tabs of a book as the account stands now.</summary>
    public static List<BookTab> AllOf(BookType book)
    {
        var settings = ConfigureManager.Instance.defaultConfig;
        // Runes and equipment share one dictionary of what was met and differ by the flag passed
        // to the rune getters. A book type without its own arm gets the star items.
        return book switch
        {
            BookType.DeckBook =>
                Tabs(settings.CardBookTabNum, Account.GetUnlockCards(), Account.GetlockCards(), Account.unlockCardDictionary)
                    .ConvertAll(WithoutUpgrades),
            BookType.RuneBook =>
                Tabs(settings.ArtifactBookTabNum, Account.GetUnlockRune(false), Account.GetlockRune(false), Account.unlockRuneDictionary),
            BookType.EquipBook =>
                Tabs(settings.EquipBookTabNum, Account.GetUnlockRune(true), Account.GetlockRune(true), Account.unlockRuneDictionary),
            BookType.MonsterBook =>
                Tabs(settings.MonsterBookTabNum, Account.GetUnlockMonster(), Account.GetlockMonster(), Account.unlockMonsterDictionary),
            _ =>
                Tabs(settings.StarBoxBookTabNum, Account.GetUnlockStarItem(), Account.GetlockStarItem(), Account.unlockItemDictionary),
        };
    }

    /// <summary>A title's place in the list is the book type that it stands for.</summary>
    internal static List<BookTab> Named(string? titles, Func<int, IEnumerable<BookEntry>> entriesOf) =>
        [.. (titles ?? NoTab).Split(';').Select((title, type) => new BookTab(title, [.. entriesOf(type)]))
            .Where(static tab => tab.TitleKey != NoTab)];

    /// <summary>
    /// Puts the front list before the back list for each type. A type missing from both still gets
    /// its tab, only empty. Whether an entry counts as met is read from the met dictionary, not
    /// from the list that it came in.
    /// </summary>
    private static List<BookTab> Tabs(
        string? titles,
        Dictionary<int, List<IllustrateData>> front,
        Dictionary<int, List<IllustrateData>> back,
        Dictionary<int, IllustrateData> met) =>
        Named(titles, type => front.GetValueOrDefault(type, []).Concat(back.GetValueOrDefault(type, []))
            .Select(entry => new BookEntry(entry.id, met.ContainsKey(entry.id))));

    // An upgrade is read beside its card, and who has met it has met the card.
    private static BookTab WithoutUpgrades(BookTab tab)
    {
        // Each id must have a card row. The sort goes by isSoulCard first, so met cards lead only
        // within each of its groups, and type and level order the rest.
        var cards = from entry in tab.Entries
                    let card = ConfigureManager.Instance.GetNewCard(entry.Id)!
                    where !card.IsUpgradeCard()
                    let isMet = entry.IsUnlock || Account.unlockCardDictionary.ContainsKey(card.nextLvCard)
                    orderby card.isSoulCard, isMet descending, card.cardType, card.CardLevel
                    select entry with { IsUnlock = isMet };
        return tab with { Entries = [.. cards] };
    }
}
